#pragma once

#include "ui/hud/WalletView.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Ui {

// The shields on the common bar.
class IShieldsView {
public:
    virtual ~IShieldsView() = default;
    virtual void UpdateShields() = 0;
    virtual void ForceUpdateShields() = 0;
};

// The bar above most screens: menu, crowns, shields and coins.
class CommonPanel final : public PanelBase {
public:
    engine::Ref<Foundation::Actor> MenuButton, LevelView, ShieldsView;
    engine::Ref<Ui::WalletView> WalletView;

private:
    BOOST_DESCRIBE_CLASS(CommonPanel, (), (MenuButton, LevelView, ShieldsView, WalletView), (), ())
};

class CommonPanelPresenter final : public SilentPresenter<CommonPanel> {
public:
    void UpdateShieldsView() {
        if (IShieldsView* view = FindShieldsView())
            view->UpdateShields();
    }
    void ForceUpdateShieldsView() {
        if (IShieldsView* view = FindShieldsView())
            view->ForceUpdateShields();
    }

private:
    // None while the bar is not on the screen.
    IShieldsView* FindShieldsView() const {
        return Panel() ? Panel()->ShieldsView->ResolveMonoComponent<IShieldsView>().Get() : nullptr;
    }
};

// Makes the counters known to templates, and the common bar to the panel service.
void AddHud();

}
