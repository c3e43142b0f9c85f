#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scene/SceneObject.hpp"
#include "ui/components/RendererCollectorMonoComponent.hpp"

namespace Presentation {

// Lets the popup of a new bet spring up, jump at each further change, and shrink away.
class BetPopUpMotion final : public engine::Component {
public:
    engine::Task<> Show();
    engine::Task<> Hide();
    void UpdatePump();

private:
    // Shares of what each part had when it was made.
    void SetAlpha(float share);
    engine::Tween Fade(float from, float to, double seconds);

    engine::Ref<engine::Transform> _root;
    engine::Ref<Ui::RendererCollectorMonoComponent> _collector;
    engine::Tween _fade;
    BOOST_DESCRIBE_CLASS(BetPopUpMotion, (), (), (), (_root, _collector))
};

}
