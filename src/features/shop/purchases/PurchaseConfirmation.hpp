#pragma once

#include "features/shop/purchases/GoodsOnSale.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "publisher/IOnlineServices.hpp"

namespace Features::Shop {

class PurchaseConfirmationView;

class PurchaseConfirmation final : public engine::Object, public Publisher::IPurchaseConfirmation {
public:
    engine::Task<bool> Confirm(std::string price) override;

private:
    static engine::Task<> Close(engine::Ref<PurchaseConfirmationView> window);

    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<GoodsOnSale> _goods;
};

}
