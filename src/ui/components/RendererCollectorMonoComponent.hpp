#pragma once

#include "ui/extensions/RendererCollector.hpp"

namespace Ui {

// Collects its object's renderers when it is made, so that whoever fades them can bring them back.
class RendererCollectorMonoComponent final : public engine::Component {
public:
    // While somebody has faded them, which isn't how they look.
    bool AreFaded = false;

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
