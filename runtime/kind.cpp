/*
 * Collects the kinds that register themselves before main and, at the first lookup, numbers them
 * depth first from those without a parent. This gives each kind the range from number to last that
 * derives_from compares. A kind registered after that first lookup is neither found nor numbered,
 * so lookups have to wait until registration is over.
 */
#include "runtime/kind.h"

#include <algorithm>
#include <unordered_map>

#include "runtime/log.h"

namespace {

// Kinds register before main, in whatever order the files were linked.
std::vector<Kind>& registered() {
    static std::vector<Kind> kinds;
    return kinds;
}

struct Registry {
    std::vector<Kind> kinds;
    std::unordered_map<std::string_view, Kind> by_name;

    Registry() {
        std::unordered_map<Kind, std::vector<Kind>> children;
        for (Kind kind : registered()) children[kind->parent].push_back(kind);
        for (auto& [parent, family] : children)  // by name, so that every build numbers them the same
            std::sort(family.begin(), family.end(), [](Kind a, Kind b) { return a->name < b->name; });
        // number() may add empty entries to children during this loop; an unordered_map that grows
        // leaves references to its elements valid.
        for (Kind root : children[nullptr]) number(root, children);
    }

    void number(Kind kind, std::unordered_map<Kind, std::vector<Kind>>& children) {
        kind->number = static_cast<int>(kinds.size());
        kinds.push_back(kind);
        if (!by_name.emplace(kind->name, kind).second) log_line(concat("two kinds are called ", kind->name));
        for (Kind child : children[kind]) number(child, children);
        // A kind numbered 3 with two childless children, 4 and 5, gets last 5; each child's last
        // is its own number.
        kind->last = static_cast<int>(kinds.size()) - 1;
    }
};

const Registry& registry() {
    static const Registry all;
    return all;
}

}  // namespace

KindInfo::KindInfo(std::string_view name, KindInfo* parent, Instance* (*make)(), unsigned (*events)())
    : name(name), parent(parent), make(make), events(events) {
    registered().push_back(this);
}

Kind find_kind(std::string_view name) {
    const auto found = registry().by_name.find(name);
    return found == registry().by_name.end() ? nullptr : found->second;
}

const std::vector<Kind>& all_kinds() { return registry().kinds; }
