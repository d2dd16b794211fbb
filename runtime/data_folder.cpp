#include "runtime/data_folder.h"

// CMakeLists.txt gives this file alone the path, so that the same source compiled in another folder is the
// same to the compiler's cache.
const std::string& data_folder() {
    static const std::string folder = VORNHALD_DATA;
    return folder;
}
