/*
 * Checks how settings and saved games are kept as text: the INI format on strings alone, then the
 * files on a real disk. The file tests work in a fresh temporary folder, put files there directly
 * or through the module, and look at what it reads and leaves behind. Requests that were started
 * are answered later and in order: finish_all waits for the work, then next_result hands out the
 * answers. Cut-off writes, damage, odd names and a full disk are played through as well.
 */
#include "runtime/files.h"

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <sstream>

#include "runtime/ini.h"

using namespace std::string_literals;
namespace fs = std::filesystem;

TEST(Ini, reads_what_people_wrote_by_hand) {
    // A byte order mark, both kinds of line end, blanks around names and values and a remark after
    // a value must not get in the way.
    const Ini ini(
        "\xef\xbb\xbf; my keys\r\n"
        "[ControlsKeys]\r\n"
        "up=\"38\"\r\n"
        "  Jump =  90  \r\n"
        "slap = 88 ; not the other one\r\n"
        "taunt=sixty\r\n"
        "shoot=0,5\r\n"
        "attack=\r\n"
        "start=nan\r\n"
        "down=1e999\r\n"
        "this line says nothing\r\n"
        "[option]\n"
        "master_volume=+0.5\n"
        "name=\"  two words \"\n");
    // Names match in upper or lower case. A number counts only if the whole value is one finite
    // number: 0,5 and nan give the default, and so does 1e999, which is too large for a double.
    const struct {
        const char *section, *key;
        double expected;  // -1 is what is read when there is no number
    } cases[] = {
        {"ControlsKeys", "up", 38},       {"controlskeys", "jump", 90},  {"ControlsKeys", "slap", 88},
        {"ControlsKeys", "taunt", -1},    {"ControlsKeys", "shoot", -1}, {"ControlsKeys", "attack", -1},
        {"ControlsKeys", "start", -1},    {"ControlsKeys", "down", -1},  {"ControlsKeys", "left", -1},
        {"Option", "master_volume", 0.5},
    };
    for (const auto& [section, key, expected] : cases) EXPECT_EQ(ini.real(section, key, -1), expected) << key;
    EXPECT_EQ(ini.text("Option", "name", "none"), "  two words ");
    EXPECT_EQ(ini.text("Option", "nobody", "none"), "none");
    EXPECT_NE(ini.to_text().find("; my keys"), std::string::npos);
}

TEST(Ini, numbers_read_back_the_same) {
    // 0.1 has to stay short while 0.1 + 0.2 needs all its seventeen digits. An empty text leaves
    // the spelling open and asks only for the same number back.
    const std::pair<double, std::string> cases[] = {
        {0, "0"},      {100000, "100000"},     {-3, "-3"},  {0.1, "0.1"}, {0.1 + 0.2, "0.30000000000000004"},
        {1 / 3.0, ""}, {9007199254740993, ""}, {1e300, ""}, {5e-324, ""}, {-0.35, "-0.35"},
    };
    for (const auto& [number, written] : cases) {
        Ini ini;
        ini.set("a", "number", number);
        const Ini again(ini.to_text());
        EXPECT_EQ(again.real("a", "number", -1), number);
        if (!written.empty()) {
            EXPECT_EQ(again.text("a", "number", ""), written);
        }
    }
}

TEST(Ini, text_stays_in_its_line) {
    Ini ini;
    // The value that has to survive; the names and values below try to add a second entrance after
    // it.
    ini.set("Ranks", "entrance", "s");
    ini.set("Ranks", "name", "a\r\n[Ranks]\nentrance=p");
    ini.set("Ranks", "war\n[Ranks]\nentrance", "p");
    ini.set("Treasure]\n[Ranks", "entrance", "p");
    ini.set("Ranks", "=entrance", "p");
    ini.set("Ranks", "quoted", "\"loud\"");
    ini.set("Ranks", "many", "<<<END");
    const Ini again(ini.to_text());
    EXPECT_EQ(again.text("Ranks", "entrance", ""), "s");
    // The carriage return and the line feed each become a blank, hence two after the a.
    EXPECT_EQ(again.text("Ranks", "name", ""), "a  [Ranks] entrance=p");
    EXPECT_EQ(again.text("Treasure]\n[Ranks", "entrance", ""), "p") << "an odd name still finds its value";
    EXPECT_EQ(again.text("Ranks", "quoted", ""), "\"loud\"");
    EXPECT_EQ(again.text("Ranks", "many", ""), "<<<END");
    // With the s suffix the string goes on past its zero byte; a plain literal would end there and
    // test nothing.
    EXPECT_EQ(Ini("[a]\nb=1\n\0[a]\nb=2\n"s).real("a", "b", 0), 1) << "a text ends at its zero byte";
}

TEST(Ini, knows_a_damaged_text) {
    // A single zero byte at the end is allowed, but a run of them is not. Lines that say nothing
    // are fine beside one that does.
    for (const std::string& sound :
         {"[a]\nb=1\n"s, "[a]\nb=1\n\0"s, "\n"s, "\0"s, "; only a remark"s, "b=1\r\n?"s})
        EXPECT_TRUE(Ini::is_sound(sound)) << sound;
    for (const std::string& damaged :
         {""s, "\0\0\0\0"s, "[a]\nb=\0\0\0\0"s, "[a]\nb=\x01\n"s, "what is this"s})
        EXPECT_FALSE(Ini::is_sound(damaged)) << damaged;
}

class Files : public testing::Test {
  protected:
    void SetUp() override {
        // mkdtemp writes the name it chose over the six X, so it needs a string it can change.
        std::string name = (fs::temp_directory_path() / "vornhald_XXXXXX").string();
        ASSERT_NE(mkdtemp(name.data()), nullptr);
        folder_ = name;
        // Neither folder exists yet, so the first write has to make both.
        files::set_folder(folder_ / "new" / "data");
    }
    void TearDown() override {
        // Work still running could write into the folder while it is removed, and answers left
        // over would reach the next test. next_result stops at the end of each batch, so the loop
        // asks until nothing is left.
        files::finish_all();
        for (files::Result answer; files::busy();) files::next_result(answer);
        files::set_folder(usual_);
        fs::remove_all(folder_);
    }

    // Behind the module's back
    fs::path path(const std::string& name) const { return fs::path(files::folder()) / name; }
    void put(const std::string& name, const std::string& text) const {
        fs::create_directories(files::folder());
        std::ofstream(path(name), std::ios::binary) << text;
    }
    // A missing file gives an empty text, just as an empty one does.
    std::string get(const std::string& name) const {
        std::ostringstream text;
        text << std::ifstream(path(name), std::ios::binary).rdbuf();
        return text.str();
    }

  private:
    fs::path folder_;
    // Read when the fixture is built, before SetUp changes the folder.
    std::string usual_ = files::folder();
};

TEST_F(Files, a_write_keeps_the_text_before_it) {
    EXPECT_FALSE(files::exists("saveData.ini"));
    EXPECT_EQ(files::read("saveData.ini"), std::nullopt);
    EXPECT_TRUE(files::write("saveData.ini", "one"));
    EXPECT_TRUE(files::write("saveData.ini", "two"));
    EXPECT_EQ(files::read("saveData.ini"), "two");
    EXPECT_EQ(get("saveData.ini.old"), "one");
    EXPECT_TRUE(files::remove("saveData.ini"));
    // Removing what isn't there counts as done. The .old file has to go too, or the folder would
    // not be empty.
    EXPECT_TRUE(files::remove("saveData.ini"));
    EXPECT_TRUE(fs::is_empty(files::folder()));
}

TEST_F(Files, names_lead_nowhere_else) {
    // Also makes the folder, so that the count from its parent finds exactly the folder and this
    // file.
    put("here", "");
    testing::internal::CaptureStderr();  // a line for each
    for (const std::string& name : {""s, "."s, ".."s, "../out"s, "/tmp/out"s, "a/b"s, "a\\b"s, "a\0b"s}) {
        EXPECT_FALSE(files::write(name, "x")) << name;
        EXPECT_FALSE(files::exists(name)) << name;
        EXPECT_FALSE(files::remove(name)) << name;
        EXPECT_EQ(files::read(name), std::nullopt) << name;
    }
    EXPECT_NE(testing::internal::GetCapturedStderr(), "");
    EXPECT_EQ(std::distance(fs::recursive_directory_iterator(path("..")), {}), 2)
        << "the folder and its file";
}

TEST_F(Files, a_damaged_file_is_set_aside_and_the_old_one_read) {
    // After two writes b=1 lies in the .old file and b=2 in the file itself.
    files::write("saveData1.ini", "[a]\nb=1\n");
    files::write("saveData1.ini", "[a]\nb=2\n");
    put("saveData1.ini", "\0\0\0\0first"s);
    EXPECT_EQ(files::read_ini("saveData1.ini").real("a", "b", 0), 1);
    // Damaged a second time: the .old text must have outlived the first rescue, and this file gets
    // a number so that it doesn't replace the one set aside before.
    put("saveData1.ini", "");
    EXPECT_EQ(files::read_ini("saveData1.ini").real("a", "b", 0), 1);
    EXPECT_EQ(get("saveData1.ini.damaged"), "\0\0\0\0first"s);
    EXPECT_TRUE(fs::exists(path("saveData1.ini.damaged-2")));
    EXPECT_EQ(files::read_ini("saveData1.ini").real("a", "b", 0), 1) << "it took the damaged one's place";

    // Now both are damaged, so the default is read. Two writes would normally replace both, yet
    // each has to be found under another name.
    put("saveData1.ini", "\1");
    put("saveData1.ini.old", "\2");
    EXPECT_EQ(files::read_ini("saveData1.ini").real("a", "b", 0), 0);
    files::write("saveData1.ini", "[a]\nb=3\n");
    files::write("saveData1.ini", "[a]\nb=4\n");
    EXPECT_EQ(get("saveData1.ini.damaged-3"), "\1");
    EXPECT_EQ(get("saveData1.ini.old.damaged"), "\2");
}

TEST_F(Files, a_write_that_was_cut_off_leaves_one_whole_text) {
    // Plays through the places where a write can stop: the text grows as .part, is complete as
    // .new, and takes the name once the text before it has become .old. At each of them one whole
    // text has to be found.
    put("a.ini", "before");
    put("a.ini.part", "aft");
    EXPECT_EQ(files::read("a.ini"), "before");
    put("a.ini.new", "after");  // complete, but the old one is still in place
    EXPECT_EQ(files::read("a.ini"), "before");
    fs::rename(path("a.ini"), path("a.ini.old"));
    EXPECT_TRUE(files::exists("a.ini"));
    EXPECT_EQ(files::read("a.ini"), "after");
}

TEST_F(Files, what_cannot_be_read_is_not_lost_by_a_write) {
    // A folder in the file's place can't be read as text and can't simply be written over.
    fs::create_directories(path("saveData.ini/precious"));
    files::write("other.ini", "x");
    EXPECT_TRUE(files::read_ini("saveData.ini").to_text().empty());
    EXPECT_TRUE(fs::exists(path("saveData.ini/precious"))) << "reading moves nothing: it may work next time";
    EXPECT_TRUE(files::write("saveData.ini", "[a]\n"));
    EXPECT_TRUE(files::write("saveData.ini", "[b]\n"));
    EXPECT_EQ(files::read("saveData.ini"), "[b]\n");
    EXPECT_TRUE(fs::exists(path("saveData.ini.damaged/precious")));
}

TEST_F(Files, a_write_that_fails_says_so_and_changes_nothing) {
    ASSERT_TRUE(files::write("a.ini", "before"));
    // Going past the limit sends a signal that would end the process. Ignored, it leaves the write
    // to fail with an error, as on a full disk.
    const auto default_action = std::signal(SIGXFSZ, SIG_IGN);
    rlimit usual{};
    getrlimit(RLIMIT_FSIZE, &usual);
    // The hard limit stays as it is, because an ordinary user could not raise it again.
    const rlimit full_disk{1000, usual.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full_disk);
    EXPECT_FALSE(files::write("a.ini", std::string(5000, 'x')));
    setrlimit(RLIMIT_FSIZE, &usual);
    std::signal(SIGXFSZ, default_action);
    EXPECT_EQ(files::read("a.ini"), "before");
    // Just a.ini is left, so the failed write has taken its unfinished file away.
    EXPECT_EQ(std::distance(fs::directory_iterator(files::folder()), {}), 1);

    files::set_folder(path("a.ini"));  // a file, where the folder should be
    EXPECT_FALSE(files::write("b.ini", "x"));
    EXPECT_EQ(files::read("b.ini"), std::nullopt);
}

TEST_F(Files, answers_come_in_order_and_last_for_a_frame) {
    const int save = files::start_save("saveData1.ini", "[a]\nb=1\n\0"s);
    const int load = files::start_load("saveData1.ini");
    const int missing = files::start_load("saveData2.ini");
    // A refused name gets a number and an answer as well, in its place in the order.
    const int refused = files::start_save("../saveData1.ini", "x");
    EXPECT_TRUE(files::busy());
    files::finish_all();

    const std::pair<int, bool> expected[] = {{save, true}, {load, true}, {missing, false}, {refused, false}};
    files::Result answer{};
    int started_meanwhile = 0;
    for (const auto& [request, worked] : expected) {
        ASSERT_TRUE(files::next_result(answer));
        EXPECT_EQ(answer.request, request);
        EXPECT_EQ(answer.worked, worked);
        // The answer to this is ready before the next question, but must not appear until
        // next_result has said once that there are no more.
        started_meanwhile = files::start_load("saveData1.ini");
        files::finish_all();
    }
    EXPECT_FALSE(files::next_result(answer)) << "what this frame starts is answered in a later one";
    EXPECT_EQ(files::loaded_text(load), "[a]\nb=1\n\0"s);

    while (files::next_result(answer)) EXPECT_TRUE(answer.worked);
    EXPECT_EQ(answer.request, started_meanwhile);
    // The text lasted through its own batch of answers and went with the next one.
    EXPECT_EQ(files::loaded_text(load), "");
    EXPECT_FALSE(files::busy());
}

TEST_F(Files, what_is_done_at_once_waits_for_what_was_started) {
    // Twenty rounds, since calls that don't wait would not fail each time.
    for (int i = 0; i < 20; ++i) {
        files::start_save("saveData1.ini", std::to_string(i));
        ASSERT_EQ(files::read("saveData1.ini"), std::to_string(i));
        files::start_save("saveData1.ini", "late");
        // Has to wait for the save, which would otherwise bring the file back afterwards.
        ASSERT_TRUE(files::remove("saveData1.ini"));
        ASSERT_FALSE(files::exists("saveData1.ini"));
    }
}

TEST_F(Files, a_forked_process_goes_on_saving) {
    // Saving is already under way before the fork. A fork copies only the calling thread, so the
    // child can't count on any other to do its work.
    files::start_save("saveData1.ini", "before");
    files::finish_all();
    const pid_t fork_of_this = fork();
    if (fork_of_this == 0) {
        alarm(20);  // or it would wait for ever
        files::start_save("saveData1.ini", "after");
        files::finish_all();
        // Leaves without running the test program's own clean-up a second time.
        _exit(0);
    }
    int ended = -1;
    waitpid(fork_of_this, &ended, 0);
    // The raw status is 0 only after an exit with 0; a child killed by its alarm gives another
    // value.
    EXPECT_EQ(ended, 0);
    EXPECT_EQ(files::read("saveData1.ini"), "after");
}
