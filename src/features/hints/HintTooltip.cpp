#include "features/hints/HintTooltip.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/hints/BoosterHintCallerMonoComponent.hpp"
#include "features/hints/BundleHintCallerMonoComponent.hpp"
#include "features/hints/ChestHintCallerMonoComponent.hpp"
#include "features/hints/RewardHintMonoComponent.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/panels/PanelBase.hpp"

#include <fmt/format.h>

namespace Features::Hints {

using namespace engine;
using namespace Rewards;

namespace {

std::string Short(std::int64_t count) { return Foundation::TextToLettersConverter::FormatValue(count); }

}

void HintTooltip::SpawnChestRewardHint(MainRewardType chestType, std::optional<int> kingdom,
                                       const RectTransform& target) {
    std::vector<HintLine> lines;
    for (const MainRewardType currency : {MainRewardType::Energy, MainRewardType::Money})
        if (_chestDataService->ChestHasReward(chestType, currency))
            lines.push_back(RangeIn(chestType, currency, kingdom));
    if (HasCards(chestType))
        lines.push_back({_configuration->Pictures.at(MainRewardType::Card),
                         std::to_string(_chestDataService->GetCardsProbabilities(chestType).size())});
    Spawn(lines, target);
}

HintLine HintTooltip::RangeIn(MainRewardType chestType, MainRewardType rewardType,
                              std::optional<int> kingdom) const {
    const auto [lowest, highest] = _chestDataService->GetChestMinMaxValues(chestType, rewardType, kingdom);
    return {_configuration->Pictures.at(rewardType),
            lowest == highest ? Short(lowest) : fmt::format("{}-{}", Short(lowest), Short(highest))};
}

bool HintTooltip::HasCards(MainRewardType chestType) const {
    if (!_chestDataService->HasCards(chestType))
        return false;
    const auto collection =
        _globalEventsGameContentService->GetEntity<Collections::ICollectableGameContentEntity>();
    return collection && collection->CanOpenCollectable();
}

void HintTooltip::SpawnBundleRewardHint(const RewardsList& rewards, const RectTransform& target) {
    std::vector<HintLine> lines;
    for (const SharedReward& reward : rewards)
        lines.push_back(LineOf(reward));
    Spawn(lines, target);
}

HintLine HintTooltip::LineOf(const SharedReward& reward) const {
    const auto counted = [&](MainRewardType kind) {
        return HintLine{_configuration->Pictures.at(kind), Short(reward->Value())};
    };
    if (dynamic_cast<const EnergyReward*>(reward.get()))
        return counted(MainRewardType::Energy);
    if (dynamic_cast<const MoneyReward*>(reward.get()))
        return counted(MainRewardType::Money);
    if (dynamic_cast<const EventReward*>(reward.get()))
        return counted(MainRewardType::EventCurrency);
    if (const auto* chest = dynamic_cast<const ChestReward*>(reward.get()))
        return {_chestSpritesConfig->ResolveIcon(chest->ChestType), ""};
    if (const auto* booster = dynamic_cast<const BoosterReward*>(reward.get()))
        return BoosterLine(
            booster->BoosterType,
            fmt::format("{} min", std::chrono::floor<std::chrono::minutes>(booster->Time).count()));
    throw std::out_of_range("rewardBase");
}

void HintTooltip::SpawnBoosterHint(Boosters::BoosterType boosterType, const RectTransform& target) {
    Spawn({BoosterLine(boosterType, _configuration->BoosterTexts.at(boosterType))}, target);
}

HintLine HintTooltip::BoosterLine(Boosters::BoosterType boosterType, std::string text) const {
    const auto* icons = _boosterIconsService.Find();
    return {icons ? icons->Get(boosterType) : nullptr, std::move(text)};
}

void HintTooltip::SpawnScoreHint(std::int64_t score, const RectTransform& target, SpriteHandle icon,
                                 const std::string& hintText) {
    Spawn({{std::move(icon), fmt::format("{}\n{}", Short(score), hintText)}}, target);
}

void HintTooltip::Spawn(const std::vector<HintLine>& lines, const RectTransform& target) {
    const auto* panel = target.Holder().GetInParents<Ui::PanelBase>();
    if (_currentHint || !panel)
        return;
    _currentHint = _configuration->Hint.Instantiate<HintView>(panel->Holder());
    _currentHint->Initialize(lines);
    _currentHint->PlaceAt(target);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              Presentation::AudioClipName::MainGamePlayToolTip,
                              Presentation::SoundType::Sound);
}

Task<> HintTooltip::HideHint() { return _currentHint ? _currentHint->HideHint() : Task<>(); }

void HintTooltip::ForceHide() {
    if (_currentHint)
        _currentHint->Holder().Destroy();
}

void InstallHints(Scope& scope) { scope.Bind<HintTooltip>(); }

void AddHints() {
    ComponentTypes::Add<BoosterHintCallerMonoComponent, BundleHintCallerMonoComponent,
                        ChestHintCallerMonoComponent, HintView, RewardHintMonoComponent>();
}

}
