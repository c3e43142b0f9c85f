#pragma once

#include "engine/base/Ref.hpp"
#include "ui/PanelName.hpp"

namespace engine {
class Scope;
}

namespace Ui {

class IPanelPresenterLogic;

// One presenter for each panel, made when it is first asked for.
class IPanelPresentersService {
public:
    virtual ~IPanelPresentersService() = default;
    template <class T>
    engine::Share<T> Get(PanelName panelName) {
        return GetPresenter(panelName).template As<T>();
    }
    virtual engine::Share<IPanelPresenterLogic> GetPresenter(PanelName panelName) = 0;
    virtual void Add(PanelName panelName, engine::Scope& container) = 0;
    virtual void Remove(PanelName panelName) = 0;
};

}
