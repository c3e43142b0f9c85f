#pragma once

#include "engine/layout/LayoutGroup.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Shop {

// Tells whether a purchase went through.
class InAppResultPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::LayoutGroup> Goods;

    void SetDone() { Show(true); }
    void SetFailed() { Show(false); }

private:
    void Show(bool isDone) {
        _doneRoot->SetActive(isDone);
        _failedRoot->SetActive(!isDone);
    }

    engine::Ref<engine::SceneObject> _doneRoot, _failedRoot;
    BOOST_DESCRIBE_CLASS(InAppResultPanel, (), (Goods), (), (_doneRoot, _failedRoot))
};

}
