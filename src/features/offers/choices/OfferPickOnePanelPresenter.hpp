#pragma once

#include "features/offers/OfferSales.hpp"
#include "features/offers/choices/OfferChoicePanel.hpp"
#include "features/offers/choices/OfferPickOneService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Offers {

// Sells one of three bundles, or all of them for a price of their own.
class OfferPickOnePanelPresenter final : public Ui::PanelPresenter<OfferChoicePanel> {
public:
    engine::Task<> Initialize() override;

private:
    // Behind the bundles comes the button for all of them.
    engine::Ref<Shop::ShopProductButtonView> ButtonAt(std::size_t index) const;
    engine::Task<> Buy(std::size_t index);
    void ShowSold(std::size_t index);

    engine::Inject<OfferPickOneService> _offerService;
    engine::Inject<OfferSales> _sales;
};

}
