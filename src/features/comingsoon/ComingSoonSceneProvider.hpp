#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"

namespace Features::ComingSoon {

// A game mode that isn't open yet: its scene says so and leads back to the table.
class ComingSoonSceneProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<engine::Canvas> Canvas;
    engine::Ref<engine::Button> BackButton;
    engine::Ref<engine::SceneObject> Prize;
    engine::Ref<engine::Text> PrizeText;

private:
    BOOST_DESCRIBE_CLASS(ComingSoonSceneProvider, (), (Canvas, BackButton, Prize, PrizeText), (), ())
};

}
