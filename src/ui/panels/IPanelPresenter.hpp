#pragma once

#include "ui/panels/IPanelPresenterLogic.hpp"

namespace Ui {

template <class T>
class IPanelPresenterView {
public:
    virtual ~IPanelPresenterView() = default;
    // None while no panel is bound.
    virtual const engine::Ref<T>& Panel() const = 0;
};

template <class T>
class IPanelPresenter : public IPanelPresenterView<T>, public IPanelPresenterLogic {};

}
