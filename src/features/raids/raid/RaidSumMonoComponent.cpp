/*
 * Shows a raid's sum as a number and as a hoard that grows with it. Count() runs through the sum
 * in stages, from the coins won to the bet and on to Golden Madness, each waiting for the one
 * before. SetMoneyDelayed() animates a stage by calling SetMoneyText() with the values in between.
 */
#include "features/raids/raid/RaidSumMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/raids/raid/RaidParts.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/hud/MultiplierFromDeckLevelViewMonoComponent.hpp"

#include <algorithm>
#include <cmath>

namespace Features::Raids {

using namespace engine;

namespace {

// Each digit more makes it larger by as much, so thousands and millions are told apart.
float SizeOfHoard(std::int64_t money) {
    constexpr float usual = 10'000, ofUsual = 0.5f, ofEachDigit = 0.28f;
    // 10000 gives 0.5 and a million 0.5 + 2 * 0.28 = 1.06, while 1000 would give 0.22 and is
    // raised to 0.35. Sums below 1 are caught first, as the logarithm has no finite value at zero.
    return money < 1 ? 0 : std::clamp(ofUsual + ofEachDigit * std::log10(float(money) / usual), 0.35f, 1.1f);
}

}

void RaidSumMonoComponent::SetMoneyText(std::int64_t money) {
    _hoard->SetLocalScale(Vector3::All(SizeOfHoard(money)));
    _text->SetText(Foundation::TextToLettersConverter::FormatWithSpace(money));
}

Task<> RaidSumMonoComponent::Count(std::int64_t won, std::int64_t bet, std::int64_t payout) {
    // With 5000 won, a bet of 3 and a payout of 30000 it counts to 5000, then 15000, then 30000.
    co_await SetMoneyDelayed(0, won);
    if (bet != 1)
        co_await _multiplier->Jump();
    co_await SetMoneyDelayed(won, won * bet);
    if (payout == won * bet)
        co_return;
    co_await _goldenMadness->PlayAnimation();
    co_await SetMoneyDelayed(won * bet, payout);
}

Task<> RaidSumMonoComponent::SetMoneyDelayed(std::int64_t from, std::int64_t to) {
    // Skips the sound and the motion when nothing changes, as in the second stage at a bet of 1.
    if (from == to)
        return {};
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              Presentation::AudioClipName::MainGamePlayMoveCollectCoins,
                              Presentation::SoundType::Sound);
    // The callback uses this, so the motion is linked to the component.
    return CountTo(from, to, _seconds, [this](std::int64_t money) { SetMoneyText(money); })
        .LinkTo(*this)
        .Wait();
}

void AddRaidParts() { ComponentTypes::Add<RaidSumMonoComponent>(); }

}
