#pragma once

#include "features/offers/OfferSales.hpp"
#include "features/offers/packs/IOfferPackService.hpp"
#include "features/offers/packs/OfferPackPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Offers {

class OfferPackPanelPresenter final : public Ui::PanelPresenter<OfferPackPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void ShowAvailable();
    engine::Task<> Buy();
    engine::Task<> ShowSold();

    engine::Inject<IOfferPackService> _offerService;
    engine::Inject<OfferSales> _sales;
};

}
