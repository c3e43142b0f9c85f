#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::AutoBattle {

// Says how many hands must still be folded. The next tap anywhere closes it.
class ToolTipAutoBattle final : public engine::Component {
public:
    void Show();
    void Hide();
    void OnStarted() override;

private:
    engine::Ref<engine::Button> _tooltipButton;
    engine::Ref<engine::Transform> _bubble;
    engine::Ref<engine::Image> _fill;
    engine::Ref<engine::Text> _counterText;
    Ui::FillBarHorizontal _bar;
    engine::Subscription _taps;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    BOOST_DESCRIBE_CLASS(ToolTipAutoBattle, (), (), (), (_tooltipButton, _bubble, _fill, _counterText))
};

}
