#include "features/minislot/panel/MiniSlotViewMonoComponent.hpp"

#include "engine/ui/Fades.hpp"
#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::MiniSlot {

using namespace engine;
using enum MiniSlotRewardType;

void MiniSlotViewMonoComponent::Show(std::vector<MiniSlotRewardType> reel) {
    if (reel.size() != 3)
        reel = {Joker, Coin, Energy};
    _strip.assign(reel.rbegin(), reel.rend());
    _isBlurred = false;
    SetPosition(1);
    Mark(true);
}

MiniSlotRewardType MiniSlotViewMonoComponent::SymbolAt(int index) const {
    const int count = int(_strip.size());
    return _strip[std::size_t(((index % count) + count) % count)];
}

Image& MiniSlotViewMonoComponent::Middle() const {
    return *_symbols[std::size_t(std::lround(_position)) % _symbols.size()];
}

// One unit is one symbol, so the strip's n-th symbol stands in the middle at n.
void MiniSlotViewMonoComponent::SetPosition(float position) {
    _position = position;
    const int middle = int(std::lround(position));
    constexpr float push = 22; // degrees, just before it snaps back
    for (std::size_t pointer = 0; pointer < _pointers.size(); ++pointer)
        _pointers[pointer]->SetLocalAngles(
            {0, 0, (position - std::floor(position)) * (pointer == 0 ? -push : push)});
    const int count = int(_symbols.size());
    for (int index = middle - count / 2; index < middle - count / 2 + count; ++index) {
        Image& symbol = *_symbols[std::size_t(((index % count) + count) % count)];
        const float away = float(index) - position;
        symbol.GetRect().SetAnchoredPosition({0, away * _config->SymbolDistance});
        const float scale = 1 - (1 - _config->NeighbourScale) * std::min(std::abs(away), 1.f);
        symbol.GetTransform().SetLocalScale(Vector3::All(scale));
        symbol.SetSprite(
            (_isBlurred ? _config->BlurRewardSprites : _config->RewardSprites).at(SymbolAt(index)));
    }
}

void MiniSlotViewMonoComponent::SetBlurred(bool isBlurred) {
    _isBlurred = isBlurred;
    SetPosition(_position);
}

void MiniSlotViewMonoComponent::Mark(bool isStanding) {
    Tweens::KillOf(*_band);
    FadeTo(*_band, isStanding ? 1.f : 0.f, 0.12);
}

Task<> MiniSlotViewMonoComponent::Spin(MiniSlotSpin spin, CancellationToken token) {
    const MiniSlotReelConfig& config = *_config;
    const bool isMuchAtStake = spin.MultiplierCoins > config.ThresholdMoneyBonus ||
                               spin.MultiplierEnergy > config.ThresholdEnergyBonus;
    const int turns = Foundation::RandomExtensions::GetRandom(config.MinimumTurns, config.MaximumTurns);
    const int slow = isMuchAtStake ? config.BonusStopSymbols : 1;
    const int fast = turns * config.SymbolsOfTurn;
    const int end = 1 + fast + slow;

    std::vector kinds{Coin, Energy, Joker};
    if (spin.WasBonusGame)
        kinds = {Coin, Coin, GoldJoker};
    while (int(_strip.size()) < end - 1)
        _strip.push_back(Foundation::CollectionExtensions::GetRandom(kinds));
    _strip.insert(_strip.end(), spin.Reel.rbegin(), spin.Reel.rend());

    const auto to = [this](float position, double seconds, Ease ease) {
        return Tween(Change<float>([this] { return _position; },
                                   [this](const float& value) { SetPosition(value); }, position, seconds)
                         .SetEase(ease)
                         .LinkTo(Holder()));
    };
    const float unit = 1 / config.SymbolDistance;
    Mark(false);
    co_await to(1 - config.JerkLength * unit, config.JerkDuration, Ease::OutSine).Wait(token);
    const float start = 1.5f; // symbols until it runs at full speed
    const double speed = config.TurnDuration / config.SymbolsOfTurn;
    co_await to(start, speed * start * 2, Ease::InQuad).Wait(token);
    SetBlurred(true);
    co_await to(1 + float(fast), speed * (1 + fast - start), Ease::Linear).Wait(token);
    SetBlurred(false);
    const float stop = isMuchAtStake ? config.BonusStopLength : config.StopLength;
    co_await to(float(end) + stop * unit, isMuchAtStake ? config.BonusStopDuration : config.StopDuration,
                isMuchAtStake ? Ease::OutCubic : Ease::OutQuad)
        .Wait(token);
    co_await to(float(end), isMuchAtStake ? config.BonusStopBackDuration : config.StopBackDuration,
                Ease::InOutSine)
        .Wait(token);
    Show(spin.Reel);
}

void MiniSlotViewMonoComponent::Flash() {
    PunchScale(Middle().GetTransform(), Vector3::All(0.15f), 0.4, 3, 0.4f);
    FadeTo(*_flash, 0, 0.35).SetFrom(0.9f);
}

Task<> MiniSlotViewMonoComponent::Bomb(CancellationToken token) {
    Transform& symbol = Middle().GetTransform();
    PunchScale(symbol, Vector3::All(0.2f), 0.4, 3, 0.4f);
    co_await ShakeRotation(symbol, 0.4, {0, 0, 10}, 15).Wait(token);
}

}
