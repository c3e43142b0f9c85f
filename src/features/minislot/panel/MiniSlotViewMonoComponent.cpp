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
    _position = 1;
    _endInSightAt = 0;
    SetBlurred(false);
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
    const float symbolsOfTick = _isBlurred ? 2 : 1; // more ticks than that would be a rattle
    if (std::floor(position / symbolsOfTick) > std::floor(_position / symbolsOfTick))
        _soundsService->PlayAudio(Presentation::SoundsGroupName::MiniSlotGameMode,
                                  Presentation::AudioClipName::MiniSlotReelTick,
                                  Presentation::SoundType::Sound);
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
    const bool isMuchAtStake = spin.MultiplierCoins > _config->ThresholdMoneyBonus ||
                               spin.MultiplierEnergy > _config->ThresholdEnergyBonus;
    const MiniSlotStop& stop = isMuchAtStake ? _config->BonusStop : _config->Stop;
    const int turns = Foundation::RandomExtensions::GetRandom(_config->MinimumTurns, _config->MaximumTurns);
    const int symbols = turns * _config->SymbolsOfTurn;
    AddToStrip(spin, symbols + stop.Symbols);
    Mark(false);
    _endInSightAt = FrameLoop::Current().RealTime() + 0.8;
    co_await Run(symbols, token);
    _endInSightAt = 0;
    co_await Stop(stop, float(1 + symbols + stop.Symbols), token);
    Show(spin.Reel);
}

// What the spin has drawn comes after so many others.
void MiniSlotViewMonoComponent::AddToStrip(const MiniSlotSpin& spin, int symbols) {
    const std::vector usual{Coin, Energy, Joker}, bonus{Coin, Coin, GoldJoker};
    while (int(_strip.size()) < symbols)
        _strip.push_back(Foundation::CollectionExtensions::GetRandom(spin.WasBonusGame ? bonus : usual));
    _strip.insert(_strip.end(), spin.Reel.rbegin(), spin.Reel.rend());
}

Task<> MiniSlotViewMonoComponent::MoveTo(float position, double seconds, Ease ease, CancellationToken token) {
    return Change<float>([this] { return _position; }, [this](const float& value) { SetPosition(value); },
                         position, seconds)
        .SetEase(ease)
        .LinkTo(Holder())
        .Wait(std::move(token));
}

Task<> MiniSlotViewMonoComponent::Run(int symbols, CancellationToken token) {
    constexpr float start = 1.5f; // the symbol at which it runs at full speed
    const double secondsOfSymbol = _config->TurnDuration / _config->SymbolsOfTurn;
    co_await MoveTo(1 - _config->JerkLength / _config->SymbolDistance, _config->JerkDuration, Ease::OutSine,
                    token);
    co_await MoveTo(start, secondsOfSymbol * start * 2, Ease::InQuad, token);
    SetBlurred(true);
    co_await MoveTo(1 + float(symbols), secondsOfSymbol * (1 + symbols - start), Ease::Linear, token);
    SetBlurred(false);
}

Task<> MiniSlotViewMonoComponent::Stop(MiniSlotStop stop, float position, CancellationToken token) {
    co_await MoveTo(position + stop.Length / _config->SymbolDistance, stop.Duration, Ease::OutCubic, token);
    co_await MoveTo(position, stop.BackDuration, Ease::InOutSine, token);
}

void MiniSlotViewMonoComponent::Flash() {
    PunchScale(Middle().GetTransform(), Vector3::All(0.15f), 0.4, 3, 0.4f);
    FadeTo(*_flash, 0, 0.35).SetFrom(0.9f);
}

void MiniSlotViewMonoComponent::Bomb() {
    Transform& symbol = Middle().GetTransform();
    PunchScale(symbol, Vector3::All(0.2f), 0.4, 3, 0.4f);
    ShakeRotation(symbol, 0.4, {0, 0, 10}, 15);
}

}
