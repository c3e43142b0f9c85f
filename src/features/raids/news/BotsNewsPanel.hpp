#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Features::Raids {

// What others did to the player, the newest first.
class BotsNewsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> RootToSpawnNews;
    engine::Ref<engine::SceneObject> NewsRoot, NoNewsRoot;
    engine::Ref<engine::RectTransform> Window;
    // What the picture shows of an attack.
    std::vector<engine::Ref<engine::SceneObject>> Attack;

private:
    BOOST_DESCRIBE_CLASS(BotsNewsPanel, (), (RootToSpawnNews, NewsRoot, NoNewsRoot, Window, Attack), (), ())
};

}
