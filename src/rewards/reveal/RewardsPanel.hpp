#pragma once

#include "engine/drawing/Image.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Rewards {

class RewardsPanel final : public Ui::PanelBase {
public:
    // Takes a title that a feature brings in place of the panel's own.
    engine::Ref<engine::SceneObject> Root;
    engine::Ref<engine::SceneObject> Title;
    engine::Ref<engine::Image> TitleImage;
    // Shines behind rewards that come out of no box.
    engine::Ref<engine::SceneObject> Light;

private:
    BOOST_DESCRIBE_CLASS(RewardsPanel, (), (Root, Title, TitleImage, Light), (), ())
};

}
