#include "features/collections/panel/CollectablePanelPresenter.hpp"

#include "features/collections/panel/ExchangeCardsPanelViewMonoComponent.hpp"

namespace Features::Collections {

using namespace engine;

Task<> CollectablePanelPresenter::Initialize() {
    CollectablePanel& panel = *Panel();
    _subscriptions += panel.MainMenuPanel->SetTapped.Subscribe([this](int set) { ShowCollection(set); });
    _subscriptions += panel.ReturnToMainPanelButton->Clicked.Subscribe([this] { ShowMainMenu(); });
    _subscriptions += panel.ExchangeButton->Clicked.Subscribe([this] { OpenExchange(); });
    _subscriptions +=
        panel.InfoButton->Clicked.Subscribe([this] { Panel()->InfoPanel.Instantiate(Panel()->Holder()); });
    ShowMainMenu();
    return {};
}

void CollectablePanelPresenter::ShowMainMenu() {
    Panel()->CardsCollectionPanel->Holder().SetActive(false);
    Panel()->MainMenuPanel->Holder().SetActive(true);
    Panel()->MainMenuPanel->UpdateViews();
    UpdateExchangeCountView();
}

void CollectablePanelPresenter::ShowCollection(int indexSet) {
    Panel()->CardsCollectionPanel->UpdateCollectionView(indexSet);
    Panel()->MainMenuPanel->Holder().SetActive(false);
    Panel()->CardsCollectionPanel->Holder().SetActive(true);
}

void CollectablePanelPresenter::UpdateExchangeCountView() {
    const int count = _exchangeCardsService->CountPossibleExchanges();
    Panel()->ExchangeCounter->SetActive(count > 0);
    Panel()->ExchangeCounterText->SetText(std::to_string(count));
    Panel()->StarsText->SetText(std::to_string(_exchangeCardsService->GetCrownsBalance()));
}

void CollectablePanelPresenter::OpenExchange() {
    auto& exchange =
        Panel()->ExchangePanel.Instantiate<ExchangeCardsPanelViewMonoComponent>(Panel()->Holder());
    _subscriptions += exchange.Exchanged.Subscribe([this] { ShowMainMenu(); });
}

Task<> CollectablePanelPresenter::OnClosed() {
    _runtimeData->Save(); // what the player has looked at
    _runtimeData->UpdateCounters().Raise();
    return PanelPresenter::OnClosed();
}

}
