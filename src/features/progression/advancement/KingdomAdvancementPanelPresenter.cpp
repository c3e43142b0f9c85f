#include "features/progression/advancement/KingdomAdvancementPanelPresenter.hpp"

#include "engine/ui/Button.hpp"
#include "features/progression/advancement/KingdomAdvancementCardInfoPanelPresenter.hpp"
#include "features/progression/advancement/KingdomAdvancementCardViewResolverMonoComponent.hpp"
#include "ui/widgets/PopIn.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;
using Global::PanelName;

Task<> KingdomAdvancementPanelPresenter::Initialize() {
    ShowProgress();
    SpawnCards();
    if (!_dataService->IsFirstOpen())
        ShowTutorial();
    return {};
}

void KingdomAdvancementPanelPresenter::ShowProgress() {
    const std::vector<SharedCard> cards = _dataService->KingdomAdvancementOrderedCards();
    if (cards.empty())
        return; // their table is damaged
    const SharedCard next = _dataService->NextCard();
    KingdomAdvancementProgressMonoComponent& progress = *Panel()->Progress;
    progress.ShowCard(next ? *next : *cards.back());
    if (!next)
        return progress.ShowComplete();
    const std::int64_t crowns = _wallet->Crown.Balance.Value();
    progress.ShowCrowns(crowns);
    progress.ShowGoal(next->Goal);
    progress.FillBar(float(crowns) / float(next->Goal), 0);
}

void KingdomAdvancementPanelPresenter::SpawnCards() {
    std::vector<KingdomAdvancementCardType> types; // in the order in which their first cards are reached
    for (const SharedCard& card : _dataService->KingdomAdvancementOrderedCards())
        if (std::ranges::find(types, card->Type) == types.end())
            types.push_back(card->Type);
    std::ranges::stable_partition(types, [this](KingdomAdvancementCardType type) {
        return _dataService->KingdomAdvancementCards(type).back()->IsClaimed;
    });
    for (const auto type : types)
        SpawnCard(type);
    const bool isAnyClosed = !Panel()->ClosedCardRoot->Children().empty();
    Panel()->Separator->SetActive(isAnyClosed);
    Panel()->ClosedCardRoot->SetActive(isAnyClosed);
    for (const auto& root : {Panel()->OpenedCardRoot, Panel()->ClosedCardRoot})
        root->Get<Ui::PopIn>()->Play();
}

void KingdomAdvancementPanelPresenter::SpawnCard(KingdomAdvancementCardType type) {
    const bool isClosed = !_dataService->KingdomAdvancementCards(type).front()->IsClaimed;
    auto& card = _configuration->Card.Instantiate<KingdomAdvancementCardViewResolverMonoComponent>(
        isClosed ? *Panel()->ClosedCardRoot : *Panel()->OpenedCardRoot);
    card.Resolve(type);
    _subscriptions += card.Get<Button>()->Clicked.Subscribe([this, type] {
        constexpr PanelName info = PanelName::KingdomAdvancementCardInfoPanel;
        _panelService->GetPanelPresenter<KingdomAdvancementCardInfoPanelPresenter>(info).Construct(type);
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(info);
    });
}

void KingdomAdvancementPanelPresenter::ShowTutorial() {
    _dataService->SetIsFirstOpen(true);
    _saveLoadService->Save();
    _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::KingdomAdvancementTutorialPanel);
}

}
