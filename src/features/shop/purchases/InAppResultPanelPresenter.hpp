#pragma once

#include "features/shop/purchases/GoodsOnSale.hpp"
#include "features/shop/purchases/InAppResultPanel.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Shop {

class InAppResultPanelPresenter final : public Ui::PanelPresenter<InAppResultPanel> {
public:
    // Before the panel opens.
    void SetInAppResult(bool isDone) { _inAppDone = isDone; }
    engine::Task<> Initialize() override;

private:
    bool _inAppDone = false;
    engine::Inject<GoodsOnSale> _goods;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
