/*
 * Puts the icon of one player into one image. Init passes it straight on, so the image reference
 * must be set beforehand.
 */
#pragma once

#include "engine/drawing/Image.hpp"
#include "features/raids/FakePlayer.hpp"

namespace Ui {

// Shows an opponent's picture.
class VisualIconPlayerMonoComponent final : public engine::Component {
public:
    void Init(const Features::Raids::FakePlayer& player) { _icon->SetSprite(player.Icon); }

private:
    engine::Ref<engine::Image> _icon;
    BOOST_DESCRIBE_CLASS(VisualIconPlayerMonoComponent, (), (), (), (_icon))
};

}
