/*
 * Checks saving, loading, deleting and exporting of described structs against real files. Each
 * test points the engine's data folder at a temporary one and removes it afterwards, while a log
 * capture collects the warnings. The tests cover round trips, what is returned and logged when
 * nothing was saved, which names are refused, writing across frames, and the exact text of a
 * table.
 */
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "foundation/files/Data.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace Foundation;
using testing::ElementsAre;

namespace {

enum class Result { Lost, Won };
BOOST_DESCRIBE_ENUM(Result, Lost, Won)
struct Game {
    std::string Name;
    int Hands = 0;
    Result End{};
    bool operator==(const Game&) const = default;
};
// The names listed here become the columns of the table, in this order, so changing them changes
// the expected CSV text.
BOOST_DESCRIBE_STRUCT(Game, (), (Name, Hands, End))

class DataFiles : public testing::Test {
protected:
    // The process id keeps test processes that run at the same time out of each other's files.
    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-data-" + std::to_string(getpid());
    const Game First{"first", 7, Result::Won};
    const LogCapture Log;
    void SetUp() override { engine::SetDataFolder(Folder); }
    void TearDown() override {
        // The setting outlives the fixture, so it is reset before the folder it names is removed.
        engine::SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }
};

TEST_F(DataFiles, KeepWhatWasSaved) {
    Data::SaveToFile(Game{}, "run");
    // Saves over the empty game under the same key, so the load below also proves that the later
    // save replaces the earlier one.
    Data::SaveToFile(First, "run");
    EXPECT_EQ(Data::LoadFromFile<Game>("run"), First);
    EXPECT_TRUE(std::filesystem::exists(Folder / "FileData/run.json"));
    Data::SaveToFileCustomLocation(First, "run", "/Logs/Old/");
    EXPECT_EQ(Data::LoadFromFile<Game>("run", "/Logs/Old/"), First);
    Data::Save(First, "run");
    EXPECT_EQ(Data::Get<Game>("run"), First);
    Data::DeleteFile("run");
    EXPECT_FALSE(Data::ExistOnDisk("run"));
    // Removes the tree from its top: the file lies one level deeper, in Old.
    Data::DeleteRootFolder("/Logs/");
    EXPECT_FALSE(Data::ExistOnDisk("run", "/Logs/Old/"));
    EXPECT_TRUE(Log.Warnings.empty());
}

TEST_F(DataFiles, AreNoneWhenNothingWasSaved) {
    EXPECT_EQ(Data::LoadFromFile<Game>("run"), std::nullopt);
    EXPECT_EQ(Data::LoadFromFile<Game>("run", "/Logs/"), std::nullopt);
    EXPECT_EQ(Data::Get<Game>("run"), std::nullopt);
    Data::DeleteFile("run");
    const std::string missing = "[Warn] [Editor] File not found with name : run on path : " + Folder.string();
    // Four calls give three warnings. The order shows that the plain load from the default folder
    // is silent, and that the last warning comes from DeleteFile.
    EXPECT_THAT(Log.Warnings, ElementsAre(missing + "/Logs/", "[Warn] [Editor] No exist data with key run",
                                          missing + "/FileData/"));
}

TEST_F(DataFiles, StayInsideTheirFolder) {
    Data::SaveToFile(First, "run");
    for (const char* key : {"", ".", "..", "../preferences", "/etc/passwd", "a/b", "a\\b"})
        EXPECT_THROW(Data::SaveToFile(First, key), std::invalid_argument) << key;
    // The first four name the data folder itself, and so does "/FileData/.." once it is resolved.
    // The others climb out of it. Accepting one would delete far more than a single subfolder.
    for (const char* folder : {"", "/", "//", ".", "..", "/Logs/../..", "/FileData/.."})
        EXPECT_THROW(Data::DeleteRootFolder(folder), std::invalid_argument) << folder;
    EXPECT_TRUE(Data::ExistOnDisk("run"));
}

TEST_F(DataFiles, AreWrittenWhileTheGameGoesOn) {
    engine::FrameLoop loop;
    const engine::Task<> writing = Data::WriteToFileAsync("run", First);
    // The write has not ended when the call returns. It needs frames, which the loop below
    // supplies until the task is finished.
    EXPECT_FALSE(writing.IsFinished());
    while (!writing.IsFinished())
        loop.RunFrame();
    EXPECT_EQ(Data::LoadFromFile<Game>("run"), First);
}

TEST_F(DataFiles, BecomeTablesForSpreadsheets) {
    Data::SaveToCSV<Game>({First, {"a \"b\", c", -1, Result::Lost}}, "runs");
    EXPECT_EQ(engine::ReadFile(Folder / "runs.csv"),
              "Name,Hands,End\nfirst,7,Won\n\"a \"\"b\"\", c\",-1,Lost\n");
}

}
