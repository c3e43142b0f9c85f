#include "engine/base/AtEnd.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/simulator/run/SimulatedPlay.hpp"

#include <deque>
#include <fmt/core.h>
#include <unistd.h>

namespace {

// The end of the game's log, for a run that failed.
class LastLines {
public:
    void Print() const {
        for (const std::string& line : _lines)
            fmt::print(stderr, "{}\n", line);
    }

private:
    static constexpr std::size_t Count = 100;
    std::deque<std::string> _lines;
    std::shared_ptr<void> _listener =
        engine::DebugLog::Listen([this](engine::LogChannel, std::string_view line) {
            _lines.emplace_back(line);
            if (_lines.size() > Count)
                _lines.pop_front();
        });
};

}

// Plays a new player's game by itself, with troubles on the line to the server, and checks that everything
// adds up.
//     simulate StartEnergy=100000 Seed=1     in one go
//     simulate Days=30 Visits=3 Bet=100      as a kind of player, day after day: see SimulatedPlaySettings
// The simulator's log stays in the folder "simulation", that of the latest run; a failure ends with the game's
// last lines.
int main(int count, char** arguments) {
    const std::span words(arguments + 1, arguments + count);
    const std::filesystem::path log = std::filesystem::absolute("simulation");
    std::filesystem::path folder = log;
    folder += "-" + std::to_string(getpid()); // another one may run beside it
    engine::SetDataFolder(folder);
    const engine::AtEnd keepLog([&] {
        std::error_code ignored;
        std::filesystem::remove_all(log, ignored);
        std::filesystem::rename(folder, log, ignored);
    });
    engine::DebugLog::SetConsole(false);
    const LastLines lastLines;
    Cardkeep::AddGameContent();
    try {
        Tools::SimulatedPlay play(Tools::ReadSettings(words));
        play.Run();
        if (!play.Days().empty())
            fmt::print("{}", Tools::CurveText(play.Days()));
        play.CheckBooks();
        fmt::print("{} hands with {} troubles on the line; everything adds up\n", play.Hands(),
                   play.Troubles());
        for (const auto& [key, entry] : play.Purse().Entries)
            fmt::print("{:<14}{:<24}{:>12} in {:>7} changes{}\n", key.first, key.second, entry.Amount,
                       entry.Count, entry.Refused ? fmt::format("; {} was refused", entry.Refused) : "");
    } catch (const std::exception& error) {
        lastLines.Print();
        fmt::print(stderr, "{}\n", error.what());
        return EXIT_FAILURE;
    }
}
