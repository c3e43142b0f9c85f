/*
 * Finds the picture for a class of rewards by its name. Get answers at once if Find has one;
 * otherwise it asks again until a picture turns up or the longest wait is over, and then gives an
 * empty handle.
 */
#include "presentation/icons/IconService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"
#include "rewards/model/RewardClasses.hpp"

#include <ranges>

namespace Presentation {

using namespace engine;

namespace {

// Whoever waits gives a reward out: it must arrive without its picture rather than not at all.
constexpr double longestWait = 3;

}

Task<> IconService::Initialize(CancellationToken token) {
    token.ThrowIfCancelled();
    const auto icons = std::views::values(_iconsConfig->Icons);
    Sprites::Prepare(std::vector(icons.begin(), icons.end()));
    co_return;
}

// An added picture comes first, then the one that RewardClasses names, then the config's. Null
// means that none of them knows the class.
SpriteHandle IconService::Find(std::string_view rewardClass) const {
    if (const auto* added = _added.Find(rewardClass))
        return *added;
    if (const char* picture = Rewards::RewardClasses::PictureOf(rewardClass))
        return Sprites::Get(picture);
    const auto usual = _iconsConfig->Icons.find(std::string(rewardClass));
    return usual == _iconsConfig->Icons.end() ? nullptr : usual->second;
}

// The type is static, so the task may keep it.
// NOLINTNEXTLINE(cppcoreguidelines-avoid-reference-coroutine-parameters)
Task<SpriteHandle> IconService::Get(const Type& rewardClass, CancellationToken token) {
    const std::string_view name = rewardClass.Name;
    if (SpriteHandle icon = Find(name))
        co_return icon;
    Log::Gameplay::Warn("Start waiting load icon for {0}", name);
    const double end = FrameLoop::Current().Time() + longestWait;
    // Looks in all three places again each time, so a picture added during the wait ends it.
    co_await Until([this, name, end] { return Find(name) || FrameLoop::Current().Time() >= end; }, token);
    // The wait also ends by time, so the result has to be looked up once more.
    SpriteHandle icon = Find(name);
    if (!icon)
        Log::Gameplay::Error("There is no icon for {}", name);
    co_return icon;
}

}
