#pragma once

#include "features/offers/OfferSales.hpp"
#include "features/offers/chains/OfferChainPanel.hpp"
#include "features/offers/chains/OfferChainService.hpp"
#include "features/offers/chains/OfferStepView.hpp"
#include "features/shop/IShopDataService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"

#include <deque>

namespace Features::Offers {

class OfferChainPanelPresenter final : public Ui::PanelPresenter<OfferChainPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;

private:
    // In the place after the last one.
    OfferStepView& AddStep(const OfferStepData& step);
    void ShowRoads() const;
    void WaitForTap();
    engine::Task<> Take();
    bool IsFirst(int step) const;
    engine::Task<> ShowTaken(int step, bool isFree);
    // The taken step goes, the others move up, and the chain's next one comes.
    engine::Task<> MoveOn(engine::CancellationToken token);
    engine::Task<> MoveUp();
    // Above the last step, where the steps are floors.
    engine::Vector3 RoofPlace() const;
    // With the same room below the last step, however many are left.
    engine::Vector2 FrameSize() const;

    std::deque<engine::Ref<OfferStepView>> _views;
    float _roofHeight = 0;      // above the floor that it lies on
    engine::Vector2 _fullFrame; // with a step in each place
    int _firstStep = 0;         // of the chain, that of the first view
    engine::Subscription _tap;
    engine::Inject<OfferChainService> _offerService;
    engine::Inject<OfferSales> _sales;
    engine::Inject<Shop::IShopDataService> _shopDataService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
