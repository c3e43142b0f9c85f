#pragma once

#include "ui/panels/IPanelPresenter.hpp"
#include "ui/panels/PanelPresenterBase.hpp"

namespace Ui {

// The logic of one kind of panel. It lives on while its panels come and go, so what must start clean at each
// opening is set in Initialize.
template <class T>
class PanelPresenter : public PanelPresenterBase, public IPanelPresenter<T> {
public:
    using PanelType = T;

    const engine::Ref<T>& Panel() const override { return _panel; }
    engine::Task<> Show() override { return PanelPresenterBase::Show(*_panel); }
    engine::Task<> Hide() override { return PanelPresenterBase::Hide(*_panel); }
    void ForceHide() override { PanelPresenterBase::ForceHide(*_panel); }
    void ForceShow() override { PanelPresenterBase::ForceShow(*_panel); }
    void SetInput(bool isOn) override { PanelPresenterBase::SetInput(*_panel, isOn); }
    void Construct(engine::Ref<PanelBase> panelBase) override {
        _subscriptions.Clear();
        _panel = panelBase ? &dynamic_cast<T&>(*panelBase) : nullptr;
    }
    engine::Ref<PanelBase> GetPanel() const override { return _panel; }
    engine::Task<> OnClosed() override {
        Construct(nullptr);
        return {};
    }

protected:
    // Those that the presenter makes for one panel. They end when it is bound to another one or to none.
    engine::Subscriptions _subscriptions;

private:
    engine::Ref<T> _panel;
};

}
