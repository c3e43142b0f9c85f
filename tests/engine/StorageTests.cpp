#include "engine/base/DebugLog.hpp"
#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/LogFile.hpp"
#include "engine/storage/Preferences.hpp"
#include "support/RefusingDisk.hpp"

#include <gmock/gmock.h>

#include <functional>

using namespace engine;

namespace {

class Storage : public testing::Test {
protected:
    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-storage-" + std::to_string(getpid());
    void SetUp() override { SetDataFolder(Folder); }
    void TearDown() override {
        SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }
};

TEST_F(Storage, KeepsPreferencesOnDisk) {
    EXPECT_EQ(Preferences::Get("Device"), std::nullopt);
    Preferences::Set("Device", "{\"a\": 1}");
    EXPECT_EQ(Preferences::Get("Device"), "{\"a\": 1}");
    Preferences::Remove("Device");
    EXPECT_FALSE(Preferences::Has("Device"));
}

TEST_F(Storage, KeepsABrokenPreferencesFileForItsOwner) {
    WriteFile(Folder / "preferences.json", "{\"Device\": \"abc");
    EXPECT_FALSE(Preferences::Has("Device"));
    Preferences::Set("Other", "1");
    EXPECT_EQ(ReadFile(Folder / "preferences.broken.json"), "{\"Device\": \"abc");
}

TEST_F(Storage, ReturnsToItsCopyWhateverHappensToThePreferences) {
    const std::filesystem::path file = Folder / "preferences.json";
    const std::vector<std::function<void()>> damages{
        [&] { WriteFile(file, ""); },
        [&] { WriteFile(file, "{\"Device\": \"ab"); },
        [&] { std::filesystem::remove(file); },
        [&] {
            std::string text = ReadFile(file).value();
            text[text.find("abc")] = 'x';
            WriteFile(file, text);
        },
        [&] {
            std::filesystem::remove(file);
            std::filesystem::create_directory(file); // as unreadable as can be
        },
    };
    for (std::size_t index = 0; index < damages.size(); ++index) {
        Preferences::Set("Device", "abc" + std::to_string(index));
        damages[index]();
        EXPECT_EQ(Preferences::Get("Device"), "abc" + std::to_string(index)) << index;
    }
    for (const char* kept :
         {"preferences.broken.json", "preferences.broken-2.json", "preferences.broken-3.json"})
        EXPECT_TRUE(std::filesystem::exists(Folder / kept)) << kept;
}

TEST_F(Storage, BelongsToOneGameAtATime) {
    std::optional<FolderLock> first(Folder);
    EXPECT_THROW(FolderLock{Folder}, std::runtime_error);
    first.reset();
    EXPECT_NO_THROW(FolderLock{Folder});
    EXPECT_THROW(FolderLock{"/proc/nowhere"}, std::runtime_error);
}

TEST(LogFile, NeverGrowsWithoutEnd) {
    const std::filesystem::path folder = testing::TempDir() + "log-" + std::to_string(getpid());
    {
        const LogFile log(folder / "log.txt", 1000);
        DebugLog::SetConsole(false);
        for (int line = 0; line < 500; ++line)
            DebugLog::Normal("line " + std::to_string(line));
        DebugLog::SetConsole(true);
    }
    EXPECT_LE(std::filesystem::file_size(folder / "log.txt"), 1010u);
    EXPECT_LE(std::filesystem::file_size(folder / "log.old.txt"), 1010u);
    EXPECT_THAT(ReadFile(folder / "log.txt").value(), testing::EndsWith("line 499\n"));
    std::filesystem::remove_all(folder);
}

TEST(LogFile, GoesOnAfterTheDiskHasRefusedALine) {
    const std::filesystem::path folder = testing::TempDir() + "log-" + std::to_string(getpid());
    {
        const LogFile log(folder / "log.txt");
        DebugLog::SetConsole(false);
        {
            const RefusingDisk refusal;
            DebugLog::Normal("refused");
        }
        DebugLog::Normal("taken");
        DebugLog::SetConsole(true);
    }
    EXPECT_THAT(ReadFile(folder / "log.txt").value(), testing::EndsWith("taken\n"));
    std::filesystem::remove_all(folder);
}

TEST(Random, DrawsWithinItsEndsAndRepeatsWithItsSeed) {
    Random random(7), same(7);
    bool hasLowest = false, hasHighest = false;
    for (int draw = 0; draw < 1000; ++draw) {
        const int value = random.Integer(-2, 3);
        EXPECT_EQ(value, same.Integer(-2, 3));
        EXPECT_TRUE(value >= -2 && value < 3);
        hasLowest |= value == -2;
        hasHighest |= value == 2;
        const float real = random.Real(0, 1);
        EXPECT_TRUE(real >= 0 && real <= 1);
        same.Real(0, 1);
    }
    EXPECT_TRUE(hasLowest && hasHighest);
    EXPECT_EQ(random.Integer(4, 4), 4);
}

}
