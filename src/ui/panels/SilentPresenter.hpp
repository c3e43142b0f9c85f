#pragma once

#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Ui {

// Stands in for a panel without logic.
template <class T>
class SilentPresenter : public PanelPresenter<T> {
public:
    engine::Task<> Initialize() override { return {}; }
};
using NullPresenter = SilentPresenter<PanelBase>;

}
