#include "rewards/views/RewardViewMonoComponent.hpp"

#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/hints/IBoosterHintCaller.hpp"
#include "features/hints/IChestHintCaller.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "rewards/model/RewardClasses.hpp"
#include "rewards/views/CardRewardViewEntity.hpp"
#include "rewards/views/IsAnyOf.hpp"

#include <fmt/format.h>

namespace Rewards {

using namespace engine;
using namespace Features::Collections;
using namespace Features::Hints;
using Foundation::TextToLettersConverter;

void RewardViewMonoComponent::Initialize(SharedReward rewardBase) {
    const bool isAdded = RewardClasses::IsAdded(rewardBase);
    if (isAdded || IsAnyOf<MoneyReward, AchievementMedalReward, EventReward, FoldReward>(rewardBase))
        SetCount(TextToLettersConverter::FormatValue(rewardBase->Value(), 2));
    if (IsAnyOf<EnergyReward, HunterLeagueReward>(rewardBase))
        SetCount(TextToLettersConverter::FormatWithSpace(rewardBase->Value()));
    if (isAdded || IsAnyOf<EventReward, FoldReward>(rewardBase))
        SetIcon(rewardBase);
    if (const auto* chest = dynamic_cast<const ChestReward*>(rewardBase.get()))
        ShowChest(*chest);
    if (const auto* booster = dynamic_cast<const BoosterReward*>(rewardBase.get()))
        ShowBooster(*booster);
    if (IsAnyOf<CardReward>(rewardBase))
        ShowCard(rewardBase);
}

void RewardViewMonoComponent::InitializeWithIcon(SharedReward rewardBase) {
    Initialize(rewardBase);
    if (IsAnyOf<CrownReward, ShieldsReward>(rewardBase))
        SetCount(TextToLettersConverter::FormatWithSpace(rewardBase->Value()));
    if (!IsAnyOf<ChestReward, BoosterReward>(rewardBase)) // which differ among themselves
        SetIcon(std::move(rewardBase));
}

void RewardViewMonoComponent::SetCount(std::string count) {
    if (_countText)
        _countText->SetText(std::move(count));
}

void RewardViewMonoComponent::ShowTimes(int count) {
    SetCount(fmt::format("x{}", count));
    if (_countText)
        _countText->Holder().SetActive(true);
}

void RewardViewMonoComponent::ShowChest(const ChestReward& chest) {
    _image->SetSprite(_chestSpritesConfig->ResolveIcon(chest.ChestType));
    if (auto* hint = Get<IChestHintCaller>())
        hint->SetChest(chest.ChestType, chest.Kingdom > 0 ? std::optional(chest.Kingdom) : std::nullopt);
}

void RewardViewMonoComponent::ShowBooster(const BoosterReward& booster) {
    SetCount(fmt::format("{} min", std::chrono::floor<std::chrono::minutes>(booster.Time).count()));
    if (const auto* icons = _boosterIconsService.Find())
        _image->SetSprite(icons->Get(booster.BoosterType));
    if (auto* hint = Get<IBoosterHintCaller>())
        hint->SetBoosterType(booster.BoosterType);
}

void RewardViewMonoComponent::ShowCard(const SharedReward& card) {
    const auto* events = _globalEventsGameContentService.Find();
    const auto collection = events ? events->GetEntity<ICollectableGameContentEntity>() : nullptr;
    if (!collection)
        return; // the template shows a card of its own then
    _rewardEntity = collection->Container().Create<CardRewardViewEntity>(Holder());
    _rewardEntity->Initialize(card);
}

Task<> RewardViewMonoComponent::SetIcon(SharedReward rewardBase) {
    const SpriteHandle icon = co_await _iconService->Get(std::move(rewardBase), DestroyToken());
    if (icon)
        _image->SetSprite(icon);
}

void RewardViewMonoComponent::OnDestroyed() {
    if (_rewardEntity)
        _rewardEntity->Dispose();
}

}
