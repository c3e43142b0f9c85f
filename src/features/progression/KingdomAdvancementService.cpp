/*
 * Turns changes of the crowns into claims, and claims into bonuses and panels. A change makes the
 * data service claim cards; its event comes back here, queues the bonus and stores the card as
 * unseen. CardReceived later takes the card off that list, opens its panel and pays the bonus by
 * the same CallId. The data service must have built its cards before Initialize, or the first
 * check finds none.
 */
#include "features/progression/KingdomAdvancementService.hpp"

#include "features/progression/advancement/KingdomAdvancementCardRewardPanelPresenter.hpp"
#include "tools/api/SimulationCustomData.hpp"

#include <fmt/format.h>

namespace Features::Progression {

using namespace engine;
using Global::PanelName;
using Rewards::MainRewardType;

// The same for ever, so a card pays once, unless all were reset.
std::string KingdomAdvancementService::BonusOf(const KingdomAdvancementCardData& card) const {
    // Level 3 of Raids gives "advancement-Raids-3", and after one reset "advancement-Raids-3 1", a
    // new id that can pay again.
    const int resets = _dataService->CountResets();
    return fmt::format("advancement-{}-{}", NameOf(card.Type), card.Level) +
           (resets > 0 ? fmt::format(" {}", resets) : "");
}

void KingdomAdvancementService::Initialize() {
    _subscriptions +=
        _eventService->OnCardClaimed().Subscribe([this](const KingdomAdvancementCardData& card) {
            QueueBonus(card);
            _unseenCards.push_back(card);
        });
    _subscriptions += _wallet->Crown.Balance.OnValueChanged(
        [this](std::int64_t crowns) { _dataService->CheckCardsToOpen(crowns); });
    // Comes after the subscription, so that its claims get their bonus queued too.
    _dataService->CheckCardsToOpen(_wallet->Crown.Balance);
    _unseenCards.clear(); // what was reached before the game began is no news
}

Task<> KingdomAdvancementService::LoadAssets(CancellationToken cts) {
    for (const Ui::PanelData& panel : _configuration->Panels)
        _subscriptions += co_await _panelStorage->Add(panel, *_container, cts);
}

void KingdomAdvancementService::QueueBonus(const KingdomAdvancementCardData& card) {
    // A card with another reward type is still kept as unseen and shown, but no bonus is queued
    // for it.
    if (card.RewardType != MainRewardType::Money && card.RewardType != MainRewardType::Energy)
        return;
    auto reason = Foundation::MetaDataCreator::Create(
        "Kingdom advancement bonus reward", fmt::format("{} {}", card.CountReward, NameOf(card.RewardType)));
    reason.CallId = BonusOf(card);
    const auto bonus = _rewardTypeExtensions->CreateReward(card.RewardType, std::to_string(card.CountReward));
    _giveoutRewardsService->AddReward(bonus, reason);
    auto entry = std::make_shared<Tools::SimulationCustomData>();
    entry->Description = reason.Source;
    entry->Rewards = {bonus};
    _gameSimulator->AddLog(std::move(entry));
}

Task<> KingdomAdvancementService::CardReceived(KingdomAdvancementCardData cardData,
                                               std::optional<Vector3> crownFrom) {
    // Matched by type and level, since the list holds copies whose other fields may differ.
    std::erase_if(_unseenCards, [&cardData](const KingdomAdvancementCardData& card) {
        return card.Type == cardData.Type && card.Level == cardData.Level;
    });
    // Holds the id by value, so that the panel can keep it and call it on its own, apart from the
    // call below.
    const auto payBonus = [this, callId = BonusOf(cardData)] {
        return _giveoutRewardsService->GiveRewardsWithoutWindow(callId);
    };
    constexpr PanelName reveal = PanelName::KingdomAdvancementCardRewardPanel;
    _panelService->GetPanelPresenter<KingdomAdvancementCardRewardPanelPresenter>(reveal).Construct(
        cardData, crownFrom, payBonus);
    co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(reveal);
    co_await payBonus(); // of a window that went without a tap
}

}
