#pragma once

#include "engine/drawing/Text.hpp"

namespace Ui {

// Repeats another text a little to the side, in the colour of its own label.
class TextShadowMonoComponent final : public engine::Component {
public:
    void OnCreated() override { _shadow = Get<engine::Text>(); }
    void OnUpdate() override;

private:
    engine::Vector2 _offset;
    engine::Ref<engine::Text> _target;
    engine::Ref<engine::Text> _shadow;
    BOOST_DESCRIBE_CLASS(TextShadowMonoComponent, (), (), (), (_offset, _target))
};

}
