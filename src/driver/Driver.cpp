#include "driver/Driver.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/random/Random.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"

#include <algorithm>
#include <set>
#include <sstream>

namespace Driving {

using namespace engine;

namespace {

constexpr double usualPatience = 10;

std::vector<std::string> Split(std::string_view line) {
    std::istringstream stream{std::string(line)};
    std::vector<std::string> words;
    for (std::string word; stream >> word;)
        words.push_back(word);
    return words;
}

const std::string& Word(Driver::Words words, std::size_t index, const char* what) {
    if (index >= words.size())
        throw DriveError(std::string("which ") + what + "?");
    return words[index];
}

bool Matches(const SceneObject& object, std::string_view name) {
    if (name.find('/') == std::string_view::npos)
        return object.Name() == name;
    const std::string path = "/" + object.Path();
    return path.ends_with("/" + std::string(name));
}

bool IsWithin(const SceneObject* object, const SceneObject& whole) {
    while (object && object != &whole)
        object = object->Parent();
    return object;
}

// "Row#2" is the second row, in the order of the scene.
std::pair<std::string_view, int> SplitPlace(std::string_view name) {
    const auto sign = name.rfind('#');
    if (sign == std::string_view::npos)
        return {name, 0};
    return {name.substr(0, sign), NumberIn<int>(std::string(name.substr(sign + 1)))};
}

// A save or a table that the server sends fills pages.
std::string Shortened(const std::string& line) {
    constexpr std::size_t longest = 300;
    if (line.size() <= longest)
        return line;
    return line.substr(0, longest) + "... (" + std::to_string(line.size()) + " characters)";
}

template <class Visit>
void ForEachActive(const SceneObject& object, const Visit& visit) {
    if (!object.IsActiveItself())
        return;
    visit(object);
    for (const auto& child : object.Children())
        ForEachActive(*child, visit);
}

template <class Visit>
void ForEachVisible(const SceneObject& object, const Camera& camera, int depth, const Visit& visit) {
    if (!object.IsActiveItself())
        return;
    const bool isVisible = !object.Parent() || IsVisible(object, camera); // the world is wherever one looks
    if (isVisible)
        visit(object, depth);
    for (const auto& child : object.Children())
        ForEachVisible(*child, camera, depth + isVisible, visit);
}

// How many letters have to change to turn one word into the other.
std::size_t Distance(std::string_view a, std::string_view b) {
    std::vector<std::size_t> row(b.size() + 1);
    for (std::size_t column = 0; column <= b.size(); ++column)
        row[column] = column;
    for (std::size_t line = 1; line <= a.size(); ++line) {
        std::size_t diagonal = std::exchange(row[0], line);
        for (std::size_t column = 1; column <= b.size(); ++column) {
            const bool isSame = std::tolower(a[line - 1]) == std::tolower(b[column - 1]);
            const std::size_t changed = diagonal + !isSame;
            diagonal = row[column];
            row[column] = std::min({changed, row[column] + 1, row[column - 1] + 1});
        }
    }
    return row.back();
}

float GroupAlpha(const SceneObject& object) {
    float alpha = 1;
    for (const SceneObject* above = &object; above; above = above->Parent())
        if (const auto* group = above->Get<CanvasGroup>()) {
            alpha *= group->Alpha;
            if (group->IgnoresParentGroups)
                break;
        }
    return alpha;
}

bool ShowsSomething(const SceneObject& object) {
    for (const auto& component : object.Components()) {
        if (!component->IsRunning() || !dynamic_cast<const Drawable*>(component.Get()))
            continue;
        if (const auto* graphic = dynamic_cast<const Graphic*>(component.Get());
            graphic && graphic->Alpha() <= 0.01f)
            continue;
        if (const auto* sprite = dynamic_cast<const SpriteRenderer*>(component.Get());
            sprite && sprite->Alpha() <= 0.01f)
            continue;
        return true;
    }
    return std::ranges::any_of(object.Children(), [](const auto& child) {
        return child->IsActiveItself() && ShowsSomething(*child);
    });
}

// Whoever makes all below him deaf to taps.
std::string DeafGroupAbove(const SceneObject& object) {
    for (const SceneObject* above = &object; above; above = above->Parent())
        if (const auto* group = above->Get<CanvasGroup>()) {
            if (!group->BlocksRaycasts || !group->Interactable)
                return ": the canvas group of " + above->Name() + " is off";
            if (group->IgnoresParentGroups)
                break;
        }
    return "";
}

std::string StateOf(const SceneObject& object) {
    const auto* button = object.Get<Button>();
    return !button ? "" : button->CanBeTapped() ? " [button]" : " [button, disabled]";
}

bool TakesTaps(const SceneObject& object) {
    return std::ranges::any_of(object.Components(), [](const auto& component) {
        return component->IsRunning() && (dynamic_cast<const IPointerClickHandler*>(component.Get()) ||
                                          dynamic_cast<const IPointerDownHandler*>(component.Get()));
    });
}

// Whom a tap means that has hit this.
const SceneObject* TakerOf(const SceneObject* hit) {
    while (hit && !TakesTaps(*hit))
        hit = hit->Parent();
    return hit;
}

std::string Introduce(const SceneObject* object) {
    return object ? object->Path() + " \"" + TextOf(*object) + "\"" + StateOf(*object) : "";
}

std::string Describe(const SceneObject& object) {
    std::string text = object.Name();
    if (const auto* label = object.Get<Text>())
        text += " \"" + label->GetText() + "\"";
    return text + StateOf(object);
}

}

std::string Joined(Driver::Words words) {
    std::string text;
    for (const std::string& word : words)
        text += (text.empty() ? "" : " ") + word;
    return text;
}

bool IsVisible(const SceneObject& object, const Camera& camera) {
    if (!object.IsActive() || GroupAlpha(object) <= 0.01f || !ShowsSomething(object))
        return false;
    const Vector3 place = camera.WorldToViewport(object.GetTransform().Position());
    if (!object.Rect())
        return place.x > -0.1f && place.x < 1.1f && place.y > -0.1f && place.y < 1.1f;
    const Rect own = object.Rect()->Rectangle();
    const Matrix4& toWorld = object.GetTransform().ToWorld();
    const Vector3 lower = camera.WorldToViewport(toWorld.Point(Vector3(own.Min())));
    const Vector3 upper = camera.WorldToViewport(toWorld.Point(Vector3(own.Max())));
    return std::max(lower.x, upper.x) > 0 && std::min(lower.x, upper.x) < 1 &&
           std::max(lower.y, upper.y) > 0 && std::min(lower.y, upper.y) < 1;
}

std::string TextOf(const SceneObject& object) {
    const auto* text = object.GetInChildren<Text>();
    return text ? text->GetText() : "";
}

Driver::Driver(IDrivenGame& game) : _game(game) {
    _listener = DebugLog::Listen([this](LogChannel, std::string_view line) {
        _log.emplace_back(line);
        if (_log.size() > 5000)
            _log.pop_front();
    });
    Add("help: this list", [this](Words) {
        std::string text;
        for (const auto& [name, entry] : _commands)
            text += entry.Usage + "\n";
        return text + "NAME is an object's, or the end of its path: Row, Shop/Row, Row#2 for the second\n";
    });
    Add("run SECONDS: lets the game run", [this](Words words) {
        RunFor(NumberIn<double>(Word(words, 0, "time")));
        return std::string();
    });
    Add("until NAME [SECONDS]: waits until it is visible",
        [this](Words words) { return WaitFor(words, true); });
    Add("gone NAME [SECONDS]: waits until it is no longer visible",
        [this](Words words) { return WaitFor(words, false); });
    Add("tap NAME: of several, the last that is visible, since it lies on top; where nothing covers it",
        [this](Words words) { return Tap(words); });
    Add("again [DX DY]: taps where the finger was last, or so far beside it, and tells what took the tap",
        [this](Words words) { return TapAgain(words); });
    Add("under: what would take a tap where the finger was last",
        [this](Words) { return Introduce(TakerOf(_game.GetInput().FindAt(_game.GetInput().Place()))); });
    Add("around: what would take a tap in its middle, after the ways to its lower left and upper right corner",
        [this](Words) { return LookAround(); });
    Add("press NAME: puts the finger down and leaves it there", [this](Words words) {
        PressOn(Word(words, 0, "object"));
        return std::string();
    });
    Add("release: lifts the finger", [this](Words) {
        _game.GetInput().Release();
        RunFor(0);
        return std::string();
    });
    Add("drag NAME DX DY [SECONDS]: in canvas units, y upwards", [this](Words words) { return Drag(words); });
    Add(
        "key K: " +
            [] {
                std::string names;
                for (const EnumValue& key : TypeOf<Key>().Values)
                    names += std::string(key.Name) + " ";
                return names;
            }(),
        [this](Words words) {
            const auto key = ValueOf<Key>(Word(words, 0, "key"));
            if (!key)
                throw DriveError("there is no key " + words[0]);
            _game.GetInput().PressKey(*key);
            RunFor(0);
            return std::string();
        });
    Add("type TEXT", [this](Words words) {
        _game.GetInput().EnterText(Joined(words));
        RunFor(0);
        return std::string();
    });
    Add("shot FILE.png: what the player sees", [this](Words words) {
        _game.SaveScreenshot(Word(words, 0, "file"));
        return std::string();
    });
    Add("tree [NAME]: the visible objects, with texts and states",
        [this](Words words) { return Tree(words); });
    Add("text NAME: its words", [this](Words words) { return TextOf(Find(Word(words, 0, "object"))); });
    Add("seed N: the same chance from here on", [](Words words) {
        Random::Shared().Seed(NumberIn<std::uint64_t>(Word(words, 0, "number")));
        return std::string();
    });
    Add("log [CATEGORY]: the lines since the last time; with a category in full length",
        [this](Words words) { return TakeLog(words); });
    Add("restart [kill]: closes or kills the game and starts it again", [this](Words words) {
        _game.Restart(!words.empty() && words[0] == "kill");
        return std::string();
    });
}

void Driver::Add(std::string usage, Command command) {
    const std::string name = usage.substr(0, usage.find_first_of(": "));
    _commands[name] = {std::move(usage), std::move(command)};
}

std::string Driver::Do(std::string_view line) {
    const auto words = Split(line);
    if (words.empty())
        return {};
    const auto command = _commands.find(words[0]);
    if (command == _commands.end())
        throw DriveError("there is no command " + words[0] + "; help lists them");
    return command->second.Call(Words(words).subspan(1));
}

std::string Driver::Run(std::string_view line) {
    try {
        std::string output = Do(line);
        if (!output.empty() && !output.ends_with('\n'))
            output += '\n';
        return output + "ok";
    } catch (const std::exception& error) {
        return std::string("error: ") + error.what();
    }
}

void Driver::RunFor(double seconds) {
    const auto frames = std::max<long long>(1, std::llround(seconds / FrameLoop::UsualFrame));
    for (long long frame = 0; frame < frames; ++frame)
        _game.GetWorld().Loop().RunFrame(); // the game may begin anew in each of them
}

SceneObject* Driver::FindVisible(std::string_view name) {
    const auto [plainName, place] = SplitPlace(name);
    SceneObject* found = nullptr;
    int count = 0; // what has scrolled out of sight keeps its place
    ForEachActive(_game.GetWorld().Root(), [&](const SceneObject& object) {
        if (Matches(object, plainName) && (++count == place || place == 0) &&
            IsVisible(object, _game.GetCamera()))
            found = const_cast<SceneObject*>(&object); // the last lies on top
    });
    return found;
}

SceneObject& Driver::Find(std::string_view name) {
    if (SceneObject* found = FindVisible(name))
        return *found;
    throw DriveError(std::string(name) + " is not visible; there are " + NearestNames(name));
}

std::string Driver::NearestNames(std::string_view name) {
    std::set<std::string> names;
    ForEachVisible(_game.GetWorld().Root(), _game.GetCamera(), 0,
                   [&](const SceneObject& object, int) { names.insert(object.Name()); });
    std::vector<std::string> sorted(names.begin(), names.end());
    std::ranges::stable_sort(sorted, {}, [&](const std::string& each) { return Distance(each, name); });
    std::string text;
    for (std::size_t index = 0; index < std::min<std::size_t>(sorted.size(), 5); ++index)
        text += (index ? ", " : "") + sorted[index];
    return text.empty() ? "no objects" : text;
}

std::string Driver::WaitFor(Words words, bool isVisible) {
    const std::string& name = Word(words, 0, "object");
    const double patience = words.size() > 1 ? NumberIn<double>(words[1]) : usualPatience;
    const auto isDone = [&] { return (FindVisible(name) != nullptr) == isVisible; };
    for (auto frames = std::llround(patience / FrameLoop::UsualFrame); frames > 0 && !isDone(); --frames)
        RunFor(0); // in which the game may begin anew
    if (!isDone())
        throw DriveError(isVisible ? name + " did not appear; there are " + NearestNames(name)
                                   : name + " is still visible");
    return {};
}

Vector2 Driver::PlaceOn(const SceneObject& object, Vector2 share) {
    const Rect area = object.Rect() ? object.Rect()->Rectangle() : Rect();
    const Vector3 place(area.x + area.width * share.x, area.y + area.height * share.y, 0);
    return _game.GetCamera().WorldToScreen(object.GetTransform().ToWorld().Point(place));
}

// In the middle, or, where a window covers that, beside it, as a player would who closes the window.
Vector2 Driver::FreePlaceOn(const SceneObject& target) {
    constexpr std::array shares{0.5f, 0.25f, 0.75f, 0.1f, 0.9f, 0.03f, 0.97f};
    for (const float y : shares)
        for (const float x : shares) {
            const Vector2 place = PlaceOn(target, {x, y});
            if (IsWithin(_game.GetInput().FindAt(place), target))
                return place;
        }
    return PlaceOn(target, {0.5f, 0.5f});
}

bool Driver::WasRead(const SceneObject& target) {
    const Vector2 place = FreePlaceOn(target);
    SceneObject* hit = _game.GetInput().FindAt(place);
    return !IsWithin(hit, target) || _game.GetInput().WasRead(place, hit);
}

void Driver::PressOn(std::string_view name) {
    while (!WasRead(Find(name)))
        RunFor(0);
    const SceneObject& target = Find(name);
    const Vector2 place = FreePlaceOn(target);
    const SceneObject* hit = _game.GetInput().FindAt(place);
    if (!hit)
        throw DriveError(target.Name() + " takes no taps" + DeafGroupAbove(target));
    if (!IsWithin(hit, target))
        throw DriveError(target.Name() + " is covered by " + hit->Path());
    if (const auto* button = target.Get<Button>(); button && !button->CanBeTapped())
        throw DriveError(target.Name() + " is disabled" + DeafGroupAbove(target));
    _game.GetInput().Press(place);
    RunFor(0);
}

std::string Driver::Tap(Words words) {
    PressOn(Word(words, 0, "object"));
    EndTap();
    return {};
}

std::string Driver::TapAgain(Words words) {
    Vector2 way;
    if (!words.empty())
        way = WayIn(words);
    _game.GetInput().Press(_game.GetInput().Place() + way);
    const std::string taker = Introduce(_game.GetInput().Pressed());
    RunFor(0);
    EndTap();
    return taker;
}

std::string Driver::LookAround() {
    const Rect screen{0, 0, _game.GetCamera().ScreenSize().x, _game.GetCamera().ScreenSize().y};
    std::ostringstream text;
    const auto writeWay = [&](Vector2 place) {
        const Vector2 way = (place - _game.GetInput().Place()) / PixelsInAUnit();
        text << std::lround(way.x) << ' ' << std::lround(-way.y) << ' ';
    };
    ForEachVisible(_game.GetWorld().Root(), _game.GetCamera(), 0, [&](const SceneObject& object, int) {
        const Vector2 middle = PlaceOn(object, {0.5f, 0.5f});
        if (!TakesTaps(object) || !screen.Contains(middle) ||
            TakerOf(_game.GetInput().FindAt(middle)) != &object)
            return;
        writeWay(PlaceOn(object, {0, 0}));
        writeWay(PlaceOn(object, {1, 1}));
        const auto* button = object.Get<Button>();
        text << object.Path() << StateOf(object)
             << (button && button->MustBeRead() ? " to be read\n" : "\n");
    });
    return text.str();
}

float Driver::PixelsInAUnit() {
    const Vector2 screen = _game.GetCamera().ScreenSize();
    return std::min(screen.x / Canvas::ReferenceSize.x, screen.y / Canvas::ReferenceSize.y);
}

// In canvas units with y upwards, as pixels.
Vector2 Driver::WayIn(Words words) {
    const Vector2 way{NumberIn<float>(Word(words, 0, "way")), -NumberIn<float>(Word(words, 1, "way"))};
    return way * PixelsInAUnit();
}

void Driver::EndTap() {
    RunFor(0.05);
    _game.GetInput().Release();
    RunFor(0);
}

std::string Driver::Drag(Words words) {
    const std::string& name = Word(words, 0, "object");
    const Vector2 way = WayIn(words.subspan(1));
    const double seconds = words.size() > 3 ? NumberIn<double>(words[3]) : 0.3;
    PressOn(name);
    const Vector2 from = _game.GetInput().Place();
    const int steps = std::max(2, int(seconds / FrameLoop::UsualFrame));
    for (int step = 1; step <= steps; ++step) {
        const float share = float(step) / float(steps);
        _game.GetInput().Move(from + way * share);
        RunFor(0); // in which the game may begin anew
    }
    _game.GetInput().Release();
    RunFor(0);
    return {};
}

std::string Driver::Tree(Words words) {
    const SceneObject& root = words.empty() ? _game.GetWorld().Root() : Find(words[0]);
    std::string text;
    ForEachVisible(root, _game.GetCamera(), 0, [&](const SceneObject& object, int depth) {
        text += std::string(std::size_t(depth) * 2, ' ') + Describe(object) + "\n";
    });
    return text;
}

std::string Driver::TakeLog(Words words) {
    std::string text;
    for (const std::string& line : _log)
        if (words.empty() || line.find("[" + words[0] + "]") != std::string::npos)
            text += (words.empty() ? Shortened(line) : line) + "\n";
    _log.clear();
    return text;
}

}
