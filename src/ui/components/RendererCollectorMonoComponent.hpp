#pragma once

#include "ui/extensions/RendererCollector.hpp"

namespace Ui {

// Collects its object's renderers when it is made, so that whoever fades them can bring them back.
class RendererCollectorMonoComponent final : public engine::Component {
public:
    void OnCreated() override { UpdateCollector(); }
    void UpdateCollector() { _rendererCollector = Ui::RendererCollector(Holder()); }
    const Ui::RendererCollector& RendererCollector() const { return _rendererCollector; }
    void Release() {
        _rendererCollector.ResetColors();
        _rendererCollector = {};
    }

private:
    Ui::RendererCollector _rendererCollector;
};

}
