#pragma once

#include "engine/base/Ref.hpp"
#include "ui/IPanelPresenterLogic.hpp"

namespace Ui {

template <class T>
class IPanelPresenterView {
public:
    virtual ~IPanelPresenterView() = default;
    // None while the panel is closed.
    virtual engine::Ref<T> Panel() const = 0;
};

// Joins one class of panels with the rules of the game.
template <class T>
class IPanelPresenter : public IPanelPresenterView<T>, public IPanelPresenterLogic {};

}
