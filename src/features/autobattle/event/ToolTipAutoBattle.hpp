#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "ui/widgets/Bubble.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::AutoBattle {

// Says how many hands must still be folded.
class ToolTipAutoBattle final : public engine::Component {
public:
    void Show();
    void OnStarted() override;

private:
    engine::Ref<Ui::Bubble> _bubble;
    engine::Ref<engine::Image> _fill;
    engine::Ref<engine::Text> _counterText;
    Ui::FillBarHorizontal _bar;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    BOOST_DESCRIBE_CLASS(ToolTipAutoBattle, (), (), (), (_bubble, _fill, _counterText))
};

}
