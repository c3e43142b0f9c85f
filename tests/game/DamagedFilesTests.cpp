#include "backend/INakamaService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/config/Config.hpp"
#include "engine/random/Random.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "support/LogCapture.hpp"
#include "support/NumberFromOutside.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"

#include <gmock/gmock.h>

#include <fstream>
#include <unistd.h>

using namespace engine;
namespace fs = std::filesystem;

namespace {

// A game with its data on a real disk, where each second of play leaves a step behind: a coin of a currency
// of its own, then a save.
class PlayedGame {
public:
    explicit PlayedGame(const fs::path& folder) : _server(folder / "gameserver.db") {
        SetDataFolder(folder);
        _server.Line().Server.SetTable("LocalEvents.Definition", "GameContentType,GameContentID,Context");
        _game.emplace(_server.Connect());
        Driving::Driver driver(*_game);
        _server.AddCommands(driver, *_game);
        driver.Do("tutorial off");
    }
    bool ComesToTheTable() {
        return _game->Running().Loop().RunUntil(
            [this] {
                return Get<Boot::IGameStateMachine>().CurrentState() ==
                           Boot::GlobalState::LoadBlackJackState &&
                       !Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
            },
            60);
    }
    void PlaySecond() {
        BackEnd::INakamaRequests& requests = Get<BackEnd::INakamaService>().Requests();
        requests.UpdateWallet("steps", 1, {"Test"});
        requests.WriteStorageObjects(Json{{"Steps", ++_steps}}.dump(), "Test", "Steps");
        _game->Running().Loop().Run(1);
    }
    std::int64_t EarnedSteps() { return _server.Line().Server.Balance("steps"); }
    std::int64_t SavedSteps() {
        const auto saved = _server.Line().Server.StoredObject("Test", "Steps");
        return saved ? ParseJson(*saved)["Steps"].get<std::int64_t>() : 0;
    }

private:
    template <class Service>
    Service& Get() {
        return _game->Running().GetScope().Get<Service>();
    }
    Cardkeep::DrivenServer _server;
    std::optional<Cardkeep::Game> _game;
    int _steps = 0;
};

class DamagedFiles : public testing::Test {
protected:
    static void SetUpTestSuite() {
        SetContentFolder(PROJECT_FOLDER "/content");
        Cardkeep::AddGameContent();
    }
    ~DamagedFiles() override {
        ConfigFile::Clear();
        SetDataFolder({});
        fs::remove_all(Folder);
    }

    // What a kill at some second, and at last a close, has left on the disk.
    struct Remains {
        fs::path Folder;
        int Steps = 0;
    };
    std::vector<Remains> Play() {
        std::vector<Remains> remains;
        const fs::path played = Folder / "played";
        const auto keep = [&](int steps) {
            remains.push_back({Folder / std::to_string(remains.size()), steps});
            fs::copy(played, remains.back().Folder, fs::copy_options::recursive);
        };
        int steps = 0;
        {
            PlayedGame game(played);
            EXPECT_TRUE(game.ComesToTheTable());
            while (steps < 200) {
                game.PlaySecond();
                if (++steps > 100 && Chance.Integer(0, 10) == 0)
                    keep(steps);
            }
        }
        keep(steps);
        return remains;
    }
    std::string Damage(const fs::path& file) {
        const std::string name = " " + file.filename().string();
        const auto size = fs::file_size(file);
        switch (Chance.Integer(0, 4)) {
        case 0:
            fs::remove(file);
            return " lost" + name;
        case 1:
            fs::resize_file(file, 0);
            return " emptied" + name;
        case 2:
            fs::resize_file(file, std::uintmax_t(Chance.Fraction() * double(size)));
            return " cut" + name;
        default:
            std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
            for (int count = Chance.Integer(1, 21); count > 0; --count) {
                bytes.seekp(std::streamoff(Chance.Fraction() * double(size)));
                bytes.put(char(Chance.Integer(0, 256)));
            }
            return " changed" + name;
        }
    }
    std::string DamageOneOrTwo(const fs::path& folder) {
        std::vector<fs::path> files;
        for (const auto& entry : fs::directory_iterator(folder))
            if (entry.is_regular_file())
                files.push_back(entry.path());
        std::ranges::sort(files);
        std::string what;
        for (int count = Chance.Integer(1, 3); count > 0; --count) {
            const auto file = files.begin() + Chance.Integer(0, int(files.size()));
            what += Damage(*file);
            files.erase(file);
        }
        return what;
    }

    const fs::path Folder = testing::TempDir() + "cardkeep-damaged-" + std::to_string(getpid());
    LogCapture Log;
    Random Chance{std::uint64_t(NumberFromOutside("SEED", 1))};
};

//     TRIES=1000 SEED=2 build/test/tests/damaged_files_tests
TEST_F(DamagedFiles, CostThePlayerAMinuteAtMost) {
    constexpr int minute = 60;
    const std::vector<Remains> remains = Play();
    const fs::path folder = Folder / "damaged";
    for (int tries = NumberFromOutside("TRIES", 12); tries > 0 && !HasFailure(); --tries) {
        const Remains& chosen = remains.at(std::size_t(Chance.Integer(0, int(remains.size()))));
        fs::remove_all(folder);
        fs::copy(chosen.Folder, folder, fs::copy_options::recursive);
        const std::string what = DamageOneOrTwo(folder);
        PlayedGame game(folder);
        EXPECT_TRUE(game.ComesToTheTable()) << what;
        for (const std::int64_t steps : {game.EarnedSteps(), game.SavedSteps()})
            EXPECT_THAT(steps, testing::AllOf(testing::Ge(chosen.Steps - minute), testing::Le(chosen.Steps)))
                << what;
    }
}

}
