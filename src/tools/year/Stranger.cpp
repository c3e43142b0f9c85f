/*
 * Picks something on the screen, presses it for a moment and counts the tap under its path. The
 * random source decides where he looks and when he changes between playing and exploring, so the
 * order of draws shapes the whole run.
 */
#include "tools/year/Stranger.hpp"

#include "engine/ui/Pointer.hpp"

#include <algorithm>
#include <array>

namespace Tools {

using namespace engine;

namespace {

bool IsPlaything(const std::string& path) {
    constexpr std::array names{"DeckView", "Board/Deck", "SpinButton", "Target"};
    return std::ranges::any_of(names, [&](const char* name) { return path.contains(name); });
}

}

std::string Stranger::Tap(Driving::IDrivenGame& game) {
    const Targets targets = FindTargets(game);
    if (targets.empty())
        return "nothing";
    if (_chance.Integer(0, 20) == 0)
        _isPlaying = !_isPlaying;
    auto target = targets.end();
    if (_isPlaying)
        target = std::ranges::find_if(targets, IsPlaything, &Targets::value_type::first);
    // Also the way out when he wants to play but no plaything is in sight. A path that was never
    // tapped counts as 0 and so comes first.
    if (target == targets.end())
        target =
            std::ranges::min_element(targets, {}, [this](const auto& each) { return _taps[each.first]; });
    ++_taps[target->first];
    game.GetInput().Press(target->second);
    // The game has to run between press and release, or it would have no time to notice the press.
    game.GetWorld().Loop().Run(0.05);
    game.GetInput().Release();
    return target->first;
}

Stranger::Targets Stranger::FindTargets(Driving::IDrivenGame& game) {
    constexpr int looks = 60;
    const Vector2 screen = game.GetCamera().ScreenSize();
    Targets listening, others;
    // Random places find large objects more often than small ones. An object hit twice keeps the
    // later place, and those without a pointer handler count only when no other was found.
    for (int look = 0; look < looks; ++look) {
        const Vector2 place{_chance.Real(0, screen.x), _chance.Real(0, screen.y)};
        const SceneObject* object = game.GetInput().FindAt(place);
        if (object)
            (object->GetInParents<IPointerDownHandler>() ? listening : others)[object->Path()] = place;
    }
    return listening.empty() ? others : listening;
}

}
