#pragma once

#include "engine/ui/ScrollView.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Shop {

// Makes the shop's panel known to templates and to the panel service.
void AddShopPanels();

class ShopPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::ScrollView> ScrollRect;

private:
    BOOST_DESCRIBE_CLASS(ShopPanel, (), (ScrollRect), (), ())
};

class ShopPanelPresenter final : public Ui::PanelPresenter<ShopPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;
    // Scrolls the shelves as soon as they are filled: 1 is their top, 0 their end.
    engine::Task<> SetupScrollPositionNormalizeValue(float value);

private:
    bool _isInitialized = false;
};

}
