#pragma once

#include "engine/scene/SceneObject.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Raids {

// Whom the player can attack instead.
class BiomeAttackRevengePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> RevengeRoot;

private:
    BOOST_DESCRIBE_CLASS(BiomeAttackRevengePanel, (), (RevengeRoot), (), ())
};

}
