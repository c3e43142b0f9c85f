#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildMetaTargetElementViewMonoComponent::OnCreated() {
    _money = _wallet->Money.Balance.OnValueChanged([this](std::int64_t) { SetupViewState(); });
}

void BuildMetaTargetElementViewMonoComponent::Init(const BiomeElementUpgradeData& building) {
    _building = building;
    _repairMark->SetActive(building.IsBroken);
    ShowDestroyer();
    _maxLevelMarkIcon->SetActive(building.IsFinished());
    _backgroundPriceBuildImage->Holder().SetActive(!building.IsFinished());
    _button->SetInteractable(!building.IsFinished());
    SetIconForCurrentBiome();
    ShowPrice(building);
}

void BuildMetaTargetElementViewMonoComponent::ShowPrice(const BiomeElementUpgradeData& building) {
    if (std::exchange(_price, building.PriceForNextStep()) != building.PriceForNextStep()) {
        _pricedAt = FrameLoop::Current().RealTime();
        ScaleTo(_priceText->GetTransform(), 1, 0.3).SetFrom(Vector3::All(1.4f)).SetEase(Ease::OutBack);
    }
    _priceText->SetText(Foundation::TextToLettersConverter::FormatValue(_price));
    SetupViewState();
}

void BuildMetaTargetElementViewMonoComponent::ShowCoinsUnderway(std::int64_t coins) {
    _coinsUnderway = coins;
    SetupViewState();
}

double BuildMetaTargetElementViewMonoComponent::SecondsToRead() const {
    return std::max(_pricedAt + SecondsForAPrice - FrameLoop::Current().RealTime(), 0.0);
}

void BuildMetaTargetElementViewMonoComponent::ShowDestroyer() {
    const bool isKnown = _building.IsBroken && _building.DestroyerId;
    _destroyer->Holder().SetActive(isKnown);
    if (!isKnown)
        return;
    const auto destroyer = _fakePlayersService->GetFakePlayer(*_building.DestroyerId);
    _destroyer->Init(destroyer ? &*destroyer : nullptr);
}

void BuildMetaTargetElementViewMonoComponent::SetupViewState() {
    if (_building.Prices.empty())
        return; // not known yet
    const bool isAffordable = _wallet->Money.Balance.Value() - _coinsUnderway >= _price;
    const TargetElementLook& look = _building.IsFinished() ? _finished
                                    : isAffordable         ? _affordable
                                                           : _tooExpensive;
    _card->SetSprite(look.Card);
    _backgroundPriceBuildImage->SetSprite(look.Price);
    _priceText->SetColor(look.PriceColor);
    ShowStars(look.MissingStar);
}

void BuildMetaTargetElementViewMonoComponent::ShowStars(const Color& missing) {
    constexpr float usualWidth = 82, widthOfFive = 72;
    const float width = _building.MaxLevel + 1 == 5 ? widthOfFive : usualWidth;
    for (int level = 0; level < int(_upgradeImages.size()); ++level) {
        _upgradeImages[level]->Holder().SetActive(level <= _building.MaxLevel);
        RectTransform& star = _upgradeImages[level]->GetRect();
        star.SetSizeDelta({width, star.SizeDelta().y});
        const bool isEarned = level <= _building.Level;
        _upgradeImages[level]->SetSprite(isEarned ? _activeStarUpgrade : _nonActiveStarUpgrade);
        _upgradeImages[level]->SetColor(isEarned ? Color::White() : missing);
    }
}

void BuildMetaTargetElementViewMonoComponent::SetIconForCurrentBiome() {
    const auto& kingdom = _biomeService->CurrentBiomeConfig().Value()->BiomeDataBuildMetaBiomeMapData;
    const BiomeBuildingData& look = kingdom.Buildings.at(_building.Index);
    const int next = std::clamp(_building.Level + 1, 0, _building.MaxLevel);
    _buildIcon->SetSprite(look.Levels.at(next));
    const int scale = std::min(next, int(look.ButtonScales.size()) - 1);
    _buildIcon->GetTransform().SetLocalScale(Vector3::All(look.ButtonScales.at(scale)));
}

Task<> BuildMetaTargetElementViewMonoComponent::PlayAlphaIconBuildAnimation() {
    co_await FadePicture(0);
    Init(_upgradeStorage->Data().Building(_building.Index)); // its price may have changed just now
    co_await FadePicture(1);
}

Task<> BuildMetaTargetElementViewMonoComponent::FadePicture(float alpha) {
    constexpr double seconds = 0.15;
    FadeTo(*_marks, alpha, seconds);
    co_await FadeTo(*_buildIcon, alpha, seconds);
}

}
