#pragma once

#include "engine/drawing/Text.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Raids {

// Whom the player can attack instead.
class BiomeAttackRevengePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> RevengeRoot;
    engine::Ref<engine::RectTransform> Window;
    engine::Ref<engine::Text> Words;

private:
    BOOST_DESCRIBE_CLASS(BiomeAttackRevengePanel, (), (RevengeRoot, Window, Words), (), ())
};

}
