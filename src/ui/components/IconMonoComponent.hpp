#pragma once

#include "engine/drawing/SpriteRenderer.hpp"

namespace Ui {

class IconMonoComponent final : public engine::Component {
public:
    void Init(engine::SpriteHandle sprite) { _spriteRenderer->SetSprite(std::move(sprite)); }
    engine::SpriteRenderer& SpriteRenderer() const { return *_spriteRenderer; }

private:
    engine::Ref<engine::SpriteRenderer> _spriteRenderer;
    BOOST_DESCRIBE_CLASS(IconMonoComponent, (), (), (), (_spriteRenderer))
};

}
