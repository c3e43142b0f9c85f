#pragma once

#include "engine/ui/ScrollView.hpp"
#include "engine/ui/TextField.hpp"
#include "tools/debug/DebugSectionView.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Tools {

class DebugPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> Tabs, Sections;
    engine::Ref<engine::ScrollView> List;
    engine::Ref<engine::TextField> Search;
    engine::Ref<engine::Text> Build; // which one this is
    engine::TemplateHandle Tab, Section;

private:
    BOOST_DESCRIBE_CLASS(DebugPanel, (), (Tabs, Sections, List, Search, Build, Tab, Section), (), ())
};

}
