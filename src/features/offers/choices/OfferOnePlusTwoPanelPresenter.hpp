#pragma once

#include "features/offers/OfferSales.hpp"
#include "features/offers/choices/OfferChoicePanel.hpp"
#include "features/offers/choices/OfferOnePlusTwoService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Offers {

class OfferOnePlusTwoPanelPresenter final : public Ui::PanelPresenter<OfferChoicePanel> {
public:
    engine::Task<> Initialize() override;

private:
    void ShowStates();
    engine::Task<> ShowClaimed(std::size_t index);
    // Buys the first bundle, or takes one that is free.
    engine::Task<> Take(std::size_t index);

    Rewards::RewardsList FreeGifts() const;

    engine::Inject<OfferOnePlusTwoService> _offerService;
    engine::Inject<OfferSales> _sales;
};

}
