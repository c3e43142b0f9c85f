#pragma once

#include "features/collections/ExchangeCardsService.hpp"
#include "features/collections/panel/CollectablePanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Collections {

// Leads through the pages of the album.
class CollectablePanelPresenter final : public Ui::PanelPresenter<CollectablePanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;

private:
    void ShowMainMenu();
    void ShowCollection(int indexSet);
    void UpdateExchangeCountView();
    void OpenExchange();

    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<ExchangeCardsService> _exchangeCardsService;
};

}
