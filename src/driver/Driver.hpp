#pragma once

#include "driver/DriveError.hpp"
#include "driver/IDrivenGame.hpp"

#include <charconv>
#include <deque>
#include <functional>
#include <map>
#include <span>

namespace Driving {

// Plays the game from written commands, as a browser driver does for pages: it finds what is on the screen by
// name and taps it through the real input path. "help" lists the commands. A name is an object's own or the
// end of its path: "CloseButton", "SettingsPanel/CloseButton". Of several with one name the last lies on top
// and is meant; "Row#2" is the second.
class Driver {
public:
    using Words = std::span<const std::string>;
    using Command = std::function<std::string(Words)>;

    explicit Driver(IDrivenGame& game);

    // The output ends with "ok" or "error: why".
    std::string Run(std::string_view line);
    // For tests: the output alone; a failure is raised as DriveError.
    std::string Do(std::string_view line);

    // Adds a command, such as those of the local server. The usage begins with its name.
    void Add(std::string usage, Command command);

    engine::SceneObject& Find(std::string_view name);

private:
    struct Entry {
        std::string Usage;
        Command Call;
    };

    void RunFor(double seconds);
    std::string WaitFor(Words words, bool isVisible);
    std::string Tap(Words words);
    // As a player would who has looked for it.
    void PressOn(std::string_view name);
    bool WasRead(const engine::SceneObject& target);
    std::string TapAgain(Words words);
    void EndTap();
    std::string LookAround();
    float PixelsInAUnit();
    engine::Vector2 WayIn(Words words);
    std::string Drag(Words words);
    std::string Tree(Words words);
    std::string TakeLog(Words words);

    engine::SceneObject* FindVisible(std::string_view name);
    std::string NearestNames(std::string_view name);
    engine::Vector2 PlaceOn(const engine::SceneObject& object, engine::Vector2 share);
    engine::Vector2 FreePlaceOn(const engine::SceneObject& target);

    IDrivenGame& _game;
    std::map<std::string, Entry, std::less<>> _commands;
    std::deque<std::string> _log;
    std::shared_ptr<void> _listener;
};

// Help to read a command's words.
template <class Value>
Value NumberIn(const std::string& word) {
    Value value{};
    const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), value);
    if (error != std::errc() || end != word.data() + word.size())
        throw DriveError(word + " is no fitting number");
    return value;
}
std::string Joined(Driver::Words words);

// Whether the player can see something of it: it runs, is not transparent and lies on the screen.
bool IsVisible(const engine::SceneObject& object, const engine::Camera& camera);
// Its own words, or those of the first text below it.
std::string TextOf(const engine::SceneObject& object);

}
